import { iosShell } from './store/shells';

/**
 * Opens the phone's file chooser. Call it inside the player's tap, before anything else: the phones refuse a chooser
 * that comes later. Empty when the player chooses nothing.
 */
export function chooseFiles(accept: string, several = false): Promise<File[]> {
  chooser?.remove();
  const input = document.createElement('input');
  chooser = input;
  Object.assign(input, { type: 'file', accept, multiple: several });
  // Out of sight, but neither hidden nor away from the page: some web views open no chooser for such a one, or forget
  // what was chosen.
  input.style.cssText = 'position: fixed; left: -9999px; opacity: 0';
  input.tabIndex = -1;
  document.body.append(input);
  return new Promise((resolve) => {
    input.onchange = input.oncancel = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    input.click();
  });
}

/** Web views that don't say when the player has chosen nothing leave it behind. */
let chooser: HTMLInputElement | undefined;

interface FileShell {
  Android?: {
    exportSave?(fileName: string, text: string): unknown;
    /** Answers where the picture was put; empty when it was not. */
    exportImage?(fileName: string, dataUrl: string): unknown;
  };
}

const androidFiles = () => {
  const { Android } = globalThis as FileShell;
  return Android?.exportSave ? Android : null;
};

/** Who takes a file out of the game: a native shell, or the browser's downloads. */
export function fileExit(): 'android' | 'ios' | 'browser' {
  if (androidFiles()) return 'android';
  return iosShell() ? 'ios' : 'browser';
}

/** Hands a JSON file over. Answers where it was put, when the shell says so. */
export function handOverFile(fileName: string, json: string): string {
  switch (fileExit()) {
    case 'android':
      return String(androidFiles()?.exportSave?.(fileName, json) ?? '');
    case 'ios':
      iosShell()?.postMessage({
        action: 'export',
        key: fileName,
        data: json,
        reqId: `export_${Date.now()}`,
      });
      return '';
    case 'browser':
      download(fileName, new Blob([json], { type: 'application/json' }));
      return '';
  }
}

/** Hands a PNG picture over and answers to whom. Fails when a shell refuses it. */
export function handOverPicture(fileName: string, dataUrl: string): 'android' | 'ios' | 'browser' {
  const { Android } = globalThis as FileShell;
  if (Android?.exportImage) {
    if (!Android.exportImage(fileName, dataUrl)) throw new Error('Android has not saved the picture');
    return 'android';
  }
  const ios = iosShell();
  if (ios) {
    ios.postMessage({ action: 'exportImage', key: fileName, reqId: `image_${Date.now()}`, data: dataUrl });
    return 'ios';
  }
  const bytes = Uint8Array.from(atob(dataUrl.slice(dataUrl.indexOf(',') + 1)), (byte) => byte.charCodeAt(0));
  download(fileName, new Blob([bytes], { type: 'image/png' }));
  return 'browser';
}

function download(fileName: string, file: Blob): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = fileName;
  document.body.append(link);
  link.click();
  link.remove();
  // Some browsers begin to read only after the click.
  setTimeout(() => URL.revokeObjectURL(link.href), 3_000);
}
