import { action, type Action } from 'easy-peasy';

/** An action whose payload becomes one member of the model. */
export function set<Model extends object, Key extends keyof Model>(key: Key): Action<Model, Model[Key]> {
  return action((state, value) => {
    (state as Model)[key] = value;
  });
}
