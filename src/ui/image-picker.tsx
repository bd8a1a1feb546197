import type { ComponentChildren } from 'preact';
import { useRef } from 'preact/hooks';

interface ImagePickerProps {
  onPick: (file: File) => void;
  /** What the button does, in words. */
  label: string;
  /** What the button shows; its label when nothing is given. */
  children?: ComponentChildren;
  disabled?: boolean;
  /** Of the file field. */
  id?: string;
  class?: string;
}

/** A button that asks for a picture and hands over the file. */
export function ImagePicker({
  onPick,
  label,
  children,
  disabled,
  id,
  class: classes = '',
}: ImagePickerProps) {
  const field = useRef<HTMLInputElement>(null);
  return (
    <>
      <button
        type="button"
        aria-label={label}
        disabled={disabled}
        class={classes}
        // Browsers open the chooser only within the tap itself.
        onClick={() => field.current?.click()}
      >
        {children ?? label}
      </button>
      <input
        ref={field}
        id={id}
        type="file"
        accept="image/*"
        hidden
        onChange={({ currentTarget }) => {
          const file = currentTarget.files?.[0];
          // The same picture can be chosen twice in a row.
          currentTarget.value = '';
          if (file) onPick(file);
        }}
      />
    </>
  );
}
