import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { onBackButton } from '#/platform/backButton';
import { navigateBack } from '#/shell/navigation';

interface Params {
  onBackPress?: () => void;
  /** Leaving needs a confirmation. */
  showBackWarning?: boolean;
}

export function useCustomHeader({ onBackPress = navigateBack, showBackWarning = false }: Params) {
  const [showBackPopup, setShowBackPopup] = useState(false);
  const isConfirmed = useRef(false);

  const onPopupStateUpdate = (shows: boolean) => {
    setShowBackPopup(shows);
    const leaves = isConfirmed.current && !shows;
    isConfirmed.current = false;
    if (leaves) onBackPress();
  };

  const onBackPressHandler = () => {
    if (showBackPopup) {
      // The screen changes once the popup has closed and reported it.
      isConfirmed.current = true;
      setShowBackPopup(false);
    } else if (!showBackWarning) onBackPress();
    // A second press while the popup closes has nothing more to say.
    else if (!isConfirmed.current) onPopupStateUpdate(true);
    return true;
  };

  // One listener for the header's life keeps its place behind those of the sheets that open over it.
  const onBack = useEffectEvent(onBackPressHandler);
  useEffect(() => onBackButton(() => onBack()), []);

  return { showBackPopup, onPopupStateUpdate, onBackPressHandler };
}
