import type { Icon } from '@expo/vector-icons/build/createIconSet';
import { useEffect, useState, type ComponentType } from 'react';
import { View, type TextProps } from 'react-native';

export type IconProps<Glyph extends string = string> = TextProps & {
  name: Glyph;
  size?: number;
  color?: string;
};

/** One family of `IconType`, by the names of its glyphs. */
export type IconFamily<Glyph extends string> = ComponentType<IconProps<Glyph>>;

/**
 * An icon font that is fetched when its first glyph is drawn. Until then, and if it can't be fetched, the
 * glyph's place stays empty, so that nothing around it moves.
 */
export function iconFamily<Glyph extends string>(
  load: () => Promise<{ default: Icon<Glyph, string> }>,
): IconFamily<Glyph> {
  let family: Icon<Glyph, string> | undefined;

  async function fetchFamily() {
    const loaded = (await load()).default;
    // FontAwesome5 holds several fonts, and each of its glyphs fetches its own.
    await loaded.loadFont?.();
    family = loaded;
  }

  return function FontIcon(props) {
    const [ready, setReady] = useState(family !== undefined);

    useEffect(() => {
      if (ready) return;
      let shown = true;
      fetchFamily().then(
        () => shown && setReady(true),
        () => undefined,
      );
      return () => {
        shown = false;
      };
    }, [ready]);

    const Family = family;
    if (ready && Family) return <Family {...props} />;
    return <View style={{ width: props.size, height: props.size }} />;
  };
}
