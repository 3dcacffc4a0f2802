import { useState } from 'react';

/** The message of a broken rule, or nothing while the value passes. */
export type Rule = (value: string) => string | undefined;

export type Field = {
  value: string;
  onChange: (text: string) => void;
  error: string | undefined;
};

/**
 * Text fields that are checked at every change. A field that starts empty shows no error before its first change; the
 * whole is valid only while every rule passes.
 */
export function useFields<Name extends string>(rules: Record<Name, Rule>, initial: Partial<Record<Name, string>> = {}) {
  const [typed, setTyped] = useState(initial);
  const names = Object.keys(rules) as Name[];
  const valueOf = (name: Name) => typed[name] ?? '';

  const field = (name: Name): Field => ({
    value: valueOf(name),
    onChange: text => setTyped(others => ({ ...others, [name]: text })),
    error: typed[name] === undefined ? undefined : rules[name](typed[name]),
  });

  return {
    field,
    isValid: names.every(name => rules[name](valueOf(name)) === undefined),
    reset: () => setTyped({}),
  };
}
