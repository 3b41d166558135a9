import { useState } from 'react';
import type { MediaInfo } from '#/shell/mediaInfo';

/** A list of picked files, the latest first, and whether the sheet that adds to it is shown. */
export function useMediaList() {
  const [mediaList, setMediaList] = useState<MediaInfo[]>([]);
  const [showMediaPopup, setShowMediaPopup] = useState(false);
  return {
    mediaList,
    showMediaPopup,
    onUploadPress: () => setShowMediaPopup(true),
    onClose: () => setShowMediaPopup(false),
    onSelectedMedia: (picked: MediaInfo | MediaInfo[]) => {
      setMediaList((list) => [picked, list].flat());
      setShowMediaPopup(false);
    },
    onRemoveMedia: ({ id }: MediaInfo) => setMediaList((list) => list.filter((media) => media.id !== id)),
    clearMediaList: () => setMediaList([]),
  };
}
