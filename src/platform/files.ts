import { iosShell } from './store/shells';

export function readAsDataUrl(file: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}

/**
 * Opens the phone's file chooser. Call it inside the player's tap, before anything else: the phones refuse a chooser
 * that comes later. Nothing happens when the player cancels it.
 */
export function chooseFile(id: string, accept: string, use: (file: File) => unknown): void {
  const input = (document.getElementById(id) as HTMLInputElement | null) ?? hiddenInput(id);
  input.accept = accept;
  // Otherwise choosing the same file again would be no change.
  input.value = '';
  input.onchange = () => {
    const file = input.files?.[0];
    if (file) use(file);
  };
  input.click();
}

/** The same for a file field that a screen has drawn. */
export function openFilePicker(id: string): void {
  document.getElementById(id)?.click();
}

/** It stays in the page: some web views forget the choice of an input that nothing holds. */
function hiddenInput(id: string): HTMLInputElement {
  const input = document.createElement('input');
  input.type = 'file';
  input.id = id;
  input.hidden = true;
  document.body.append(input);
  return input;
}

interface FileShell {
  Android?: { exportSave?(fileName: string, text: string): unknown };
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
      download(fileName, json);
      return '';
  }
}

function download(fileName: string, json: string): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([json], { type: 'application/json' }));
  link.download = fileName;
  document.body.append(link);
  link.click();
  link.remove();
  // Some browsers begin to read only after the click.
  setTimeout(() => URL.revokeObjectURL(link.href), 3_000);
}
