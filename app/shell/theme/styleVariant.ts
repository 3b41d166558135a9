import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

type Style = ViewStyle & TextStyle & ImageStyle;
type Props = Record<string, unknown>;

interface VariantConfig {
  base?: Style;
  defaultVariants?: Props;
  /** By variant name, then by value. A style may name another variant, which then brings in that one's style. */
  variants?: Record<string, Record<string, Style | Props>>;
  compoundVariants?: ({ style: Style } & Props)[];
}

/** The style of a component that comes in variants: its base, its variants, their combinations, then the caller's own style. */
export function styleVariant({
  base,
  defaultVariants = {},
  variants = {},
  compoundVariants = [],
}: VariantConfig) {
  return (given?: Props): Style => {
    const props = { ...given };
    for (const [name, value] of Object.entries(defaultVariants)) props[name] ??= value;

    const style: Props = { ...base };
    for (const [name, value] of Object.entries(props)) {
      for (const [key, entry] of Object.entries(variants[name]?.[String(value)] ?? {})) {
        if (variants[key]) Object.assign(style, variants[key][String(entry)]);
        else style[key] = entry;
      }
    }
    for (const { style: combined, ...conditions } of compoundVariants) {
      if (Object.entries(conditions).every(([name, value]) => props[name] === value))
        Object.assign(style, combined);
    }
    return Object.assign(style, props.style);
  };
}
