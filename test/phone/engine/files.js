/* The phone's disk. */
const { SharedObject } = require('./sharedObjects');

/** The bytes by address. */
const files = new Map(host.kept.files.map(([uri, bytes]) => [uri, new Uint8Array(bytes)]));

const toText = bytes => host.toText(bytes);
/**
 * The outer Uint8Array belongs to the phone's own engine, so the app's instanceof checks hold for
 * bytes that come from the host.
 */
const toBytes = text => new Uint8Array(host.toBytes(text));

const types = { jpg: 'image/jpeg', png: 'image/png', mp4: 'video/mp4', pdf: 'application/pdf' };
/**
 * The ending is compared as written: a.jpg gives image/jpeg, while a.JPG or an unknown ending
 * gives an empty type.
 */
const typeOf = name => types[name.split('.').at(-1)] ?? '';

let lastFile = 0;
function newFile(folder, extension) {
  // The clock can stand still between two calls, so the counter is what keeps their addresses
  // apart.
  const uri = `file:///cache/${folder}/${Date.now()}-${++lastFile}.${extension}`;
  // By its content, a file can be recognised elsewhere.
  files.set(uri, toBytes(uri));
  return uri;
}

/** Several pieces as one. */
function join(pieces) {
  // Pieces of 3 and 2 bytes give an array of 5, the second one starting at 3.
  const all = new Uint8Array(pieces.reduce((sum, piece) => sum + piece.length, 0));
  let at = 0;
  for (const piece of pieces) {
    all.set(piece, at);
    at += piece.length;
  }
  return all;
}

class NativeFile extends SharedObject {
  constructor(uri) {
    super();
    this.uri = uri;
  }
  validatePath() {}
  get content() {
    const bytes = files.get(this.uri);
    if (!bytes) throw new Error(`There is no file ${this.uri}.`);
    return bytes;
  }
  get exists() {
    return files.has(this.uri);
  }
  get size() {
    return files.get(this.uri)?.length ?? 0;
  }
  get type() {
    return typeOf(this.uri);
  }
  get contentUri() {
    return this.uri.replace('file:///', 'content://files/');
  }
  info() {
    return { exists: this.exists, size: this.size, uri: this.uri };
  }
  create() {
    files.set(this.uri, new Uint8Array());
  }
  delete() {
    if (!files.delete(this.uri)) throw new Error(`There is no file ${this.uri}.`);
  }
  write(content) {
    // Bytes are stored as the very array that was given, and copySync puts the same array under a
    // second address.
    files.set(this.uri, typeof content === 'string' ? toBytes(content) : content);
  }
  bytesSync() {
    return this.content;
  }
  async bytes() {
    return this.content;
  }
  textSync() {
    return toText(this.content);
  }
  async text() {
    return toText(this.content);
  }
  copySync(target) {
    files.set(target.uri, this.content);
  }
  async copy(target) {
    this.copySync(target);
  }
  moveSync(target) {
    // Copying comes first, as it throws for a missing file before anything is deleted. Afterwards
    // this object stands for the new address.
    this.copySync(target);
    files.delete(this.uri);
    this.uri = target.uri;
  }
  async move(target) {
    this.moveSync(target);
  }
  open() {
    const { content, uri } = this;
    const written = [];
    return {
      offset: 0,
      size: content.length,
      readBytes(length) {
        // Near the end the piece is shorter, and the offset grows by what was really read: of 10
        // bytes, reads of 8 give 8, 2 and then 0.
        const piece = files.get(uri).slice(this.offset, this.offset + length);
        this.offset += piece.length;
        return piece;
      },
      writeBytes: piece => void written.push(piece),
      // Written pieces become the file's whole content only on closing; without any, the file
      // stays untouched.
      close: () => written.length && files.set(uri, join(written)),
    };
  }
}

class NativeFolder extends SharedObject {
  constructor(uri) {
    super();
    // Exactly one slash at the end keeps folder a from also matching the files of folder ab.
    this.uri = uri.replace(/\/*$/, '/');
  }
  validatePath() {}
  get exists() {
    // Folders are nothing but beginnings of file addresses, so each one exists and create has
    // nothing to do.
    return true;
  }
  create() {}
  delete() {
    for (const uri of files.keys()) if (uri.startsWith(this.uri)) files.delete(uri);
  }
  listAsRecords() {
    const names = [...files.keys()].filter(uri => uri.startsWith(this.uri)).map(uri => uri.slice(this.uri.length));
    // The map merges what lies in the same subfolder: a.jpg, sub/b.jpg and sub/c.jpg give the file
    // a.jpg and one folder sub.
    const entries = new Map(names.map(name => [name.split('/')[0], name.includes('/')]));
    return [...entries].map(([name, isDirectory]) => ({ isDirectory, uri: this.uri + name }));
  }
}

module.exports = { files, join, newFile, NativeFile, NativeFolder, toBytes, toText, typeOf };
