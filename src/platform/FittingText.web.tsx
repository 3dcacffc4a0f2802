/*
 * Shrinks a text by measuring it in the page after layout. Sizes are tried from the style's own
 * downwards and written straight to the element, again whenever the parent is resized or the text
 * or its size changes.
 */
import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

/** Smaller than this, nobody reads it: the rest is cut off. */
const SMALLEST = 8;

/** Browsers have no `adjustsFontSizeToFit`. */
export function FittingText({ ref, ...props }: TextProps & { ref?: Ref<Text> }) {
  const text = useRef<Text>(null);
  useImperativeHandle(ref, () => text.current!);
  const { fontSize = 14 } = StyleSheet.flatten(props.style);

  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement;
    // Starts from the full size each time, so the text can grow back when there is more room. If
    // nothing fits, the last size tried stays.
    const fit = () => {
      for (let size = fontSize; size >= SMALLEST; size -= 1) {
        element.style.fontSize = `${size}px`;
        if (!isCut(element)) return;
      }
    };
    fit();
    const observer = new ResizeObserver(fit);
    observer.observe(element.parentElement!);
    return () => observer.disconnect();
  }, [fontSize, props.children]);

  return <Text ref={text} {...props} />;
}

function isCut(element: HTMLElement): boolean {
  // A range measures the words themselves, even where the element cuts them off.
  const words = document.createRange();
  words.selectNodeContents(element);
  const [whole, shown] = [words.getBoundingClientRect(), element.getBoundingClientRect()];
  return whole.width > shown.width + 0.1 || whole.height > shown.height + 2;
}
