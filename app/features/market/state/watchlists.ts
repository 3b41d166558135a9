import { asSent, figure, list, model, raw, text, trimmed, values } from '#/services/model';

export class WatchlistEntry extends model({ symbol: text(), type: text() }) {}

/** One of a person's lists. */
export class WatchListResponse extends model({
  id: raw<number>().or(0),
  name: text(),
  description: text(),
  isDefault: raw<boolean>().or(false),
  color: text(),
  order: figure().or(0),
  entries: list(() => WatchlistEntry).or([]),
}) {}

export class CreateWatchlistModel extends model({
  ...asSent<number>()('order'),
  color: trimmed(),
  description: trimmed(),
  name: trimmed(),
}) {
  static getObject(order?: number, color?: string, description?: string, name?: string) {
    return CreateWatchlistModel.of({ order, color, description, name });
  }
}

export class AddWatchlistEntryModel extends model({
  ...asSent<number>()('id'),
  entries: values<{ symbol: string; type: string }[]>(),
}) {
  static getObject(id?: number, entries?: { symbol: string; type: string }[]) {
    return AddWatchlistEntryModel.of({ id, entries });
  }
}

export class DeleteWatchlistEntryModel extends model({
  ...asSent<number>()('id'),
  entries: values<{ symbol: string }[]>(),
}) {
  static getObject(id?: number, entries?: { symbol: string }[]) {
    return DeleteWatchlistEntryModel.of({ id, entries });
  }
}

export class EditWatchListNameModel extends model({
  ...asSent<number>()('id'),
  color: trimmed(),
  description: trimmed(),
  name: trimmed(),
}) {
  static getObject(id?: number, color?: string, description?: string, name?: string) {
    return EditWatchListNameModel.of({ id, color, description, name });
  }
}
