/** A picked, captured or drawn file. */
export class MediaInfo {
  constructor(
    readonly id: string,
    readonly uri: string,
    readonly type: string,
    readonly size: number,
    public name: string,
  ) {}

  updateName(name: string) {
    this.name = name;
  }

  static withInit(list?: readonly Omit<MediaInfo, 'updateName'>[]) {
    return (list ?? []).map(({ id, uri, type, size, name }) => new MediaInfo(id, uri, type, size, name));
  }
}
