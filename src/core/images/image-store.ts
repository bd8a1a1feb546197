/** The stored pictures of each slot, apart from its career. */
export type { ImageStore } from './picture';
export { loadImageStore } from './read-images';
export { removeImageStore } from './remove-images';
export { mergeImageStore, saveImageStore } from './write-images';
export { imagesSaved, queueImageSave } from './write-queue';
