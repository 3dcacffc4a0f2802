/*
 * Prepares what a simulated phone runs on: the app's compiled script, and a JavaScript context
 * that holds the phone's native side. A Bundle patches the app's text so that it reports caught
 * errors and started modules, compiles it, and turns stack lines of that script back into source
 * positions. openEngine loads the files of engine/ into a new context and returns it with their
 * exports. The patched script calls noteCaught and noteModule as globals, so they must exist in
 * its context first.
 */
import { readFileSync } from 'node:fs';
import { SourceMap, type SourceMapPayload } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { compileFunction, createContext, Script, type Context } from 'node:vm';

export type System = 'android' | 'ios';
type Module = { id: number; line: number; path: string };

/** The app's bundle, read and compiled once for all phones of a system. */
export class Bundle {
  private static readonly opened = new Map<string, Bundle>();

  static of(name: string): Bundle {
    const bundle = Bundle.opened.get(name) ?? new Bundle(`node_modules/.cache/phone/${name}`);
    Bundle.opened.set(name, bundle);
    return bundle;
  }

  readonly script: Script;
  readonly modules: Module[];
  private readonly file: string;
  private map?: SourceMap;

  private constructor(folder: string) {
    this.file = join(folder, 'app.js');
    this.modules = JSON.parse(readFileSync(join(folder, 'modules.json'), 'utf8')) as Module[];
    // Whatever the app catches comes by the phone first, see engine/mistakes.js.
    const app = readFileSync(this.file, 'utf8')
      .replace(/\} catch \((\w+)\) \{/g, '} catch ($1) { noteCaught($1);')
      .replace(/\} catch \{/g, '} catch (caught) { noteCaught(caught);')
      .replace('factory == null ?', 'noteModule(moduleId), factory == null ?');
    this.script = new Script(app, { filename: this.file });
  }

  moduleAt(path: string): number {
    const found = this.modules.find(module => module.path === path);
    if (!found) throw new Error(`The bundle has no ${path}.`);
    return found.id;
  }

  /** The stack in source files; of the libraries only what the app has called. */
  sourcesOf(stack: string): string[] {
    // The map is read when the first stack comes in, and sourceOf counts on it being there.
    this.map ??= new SourceMap(JSON.parse(readFileSync(`${this.file}.map`, 'utf8')) as SourceMapPayload);
    const isLibrary = (line?: string) => line?.includes('node_modules/');
    // Of neighbouring library lines only the first stays: library a, library b, source c, library
    // d, library e gives a, c, d.
    return stack
      .split('\n')
      .filter(line => /^\s*at /.test(line))
      .map(line => this.sourceOf(line))
      .filter((line, index, lines) => !isLibrary(line) || !isLibrary(lines[index - 1]));
  }

  private sourceOf(line: string): string {
    const [, name = '', lineNumber, column] = /at (?:(.*?) \()?[^( ]*app\.js:(\d+):(\d+)\)?$/.exec(line) ?? [];
    if (!lineNumber) return line;
    // A stack counts lines and columns from 1 and the map from 0, so app.js:10:5 is looked up as
    // 9, 4. An entry without originalSource means nothing was found, and the line stays as it was.
    const entry = this.map!.findEntry(Number(lineNumber) - 1, Number(column) - 1);
    if (!('originalSource' in entry)) return line;
    return `    at ${name} (${entry.originalSource.slice(1)}:${entry.originalLine + 1})`;
  }
}

const engineFolder = join(dirname(fileURLToPath(import.meta.url)), 'engine');

/** Runs the files of engine/ within a bare engine of its own, whose objects they share with the app. */
export function openEngine<Native>(host: object): { native: Native; context: Context } {
  const context = createContext({});
  const modules = new Map<string, { exports: unknown }>();
  const require = (name: string): unknown => {
    const known = modules.get(name);
    if (known) return known.exports;
    const module = { exports: {} };
    // Registered before it runs, so files that require each other in a circle get the exports so
    // far instead of loading without end.
    modules.set(name, module);
    const filename = join(engineFolder, `${name}.js`);
    const parameters = ['host', 'require', 'module'];
    const run = compileFunction(readFileSync(filename, 'utf8'), parameters, { filename, parsingContext: context });
    run(host, require, module);
    return module.exports;
  };
  return { native: require('./index') as Native, context };
}
