import type { ModelClass } from '#/services/model';

type Named<Model, Names extends Record<string, keyof Model>> = {
  readonly [Name in keyof Names]: Model[Names[Name]];
};

/** A model whose fields can be read under the app's own names too: `otherNames(model({ id: text() }), { appId: 'id' })`. */
export function otherNames<Model extends object, const Names extends Record<string, keyof Model & string>>(
  Class: ModelClass<Model>,
  names: Names,
): ModelClass<Model & Named<Model, Names>> {
  const Made = class extends (Class as new () => object) {};
  for (const [name, field] of Object.entries(names))
    Object.defineProperty(Made.prototype, name, {
      get(this: Record<string, unknown>) {
        return this[field];
      },
    });
  return Made as unknown as ModelClass<Model & Named<Model, Names>>;
}
