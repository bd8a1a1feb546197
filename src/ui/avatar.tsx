import { useState } from 'preact/hooks';
import { hueOf, initials } from './initials';

interface AvatarProps {
  name: string;
  picture?: string | null;
  size?: number;
  /** For brands and bands. People get a circle. */
  square?: boolean;
  /** The violet ring of the player. */
  ring?: boolean;
  id?: string;
  class?: string;
}

/** A person's picture, or their initials on a colour that is always the same for this name. */
export function Avatar({ name, picture, size = 40, square, ring, id, class: classes = '' }: AvatarProps) {
  const [broken, setBroken] = useState<string | null>(null);
  const look = `shrink-0 object-cover ${ring ? 'avatar-ring' : ''} ${classes}`;
  const shape = { width: `${size}px`, height: `${size}px`, borderRadius: square ? '26%' : '50%' };

  if (picture && picture !== broken)
    return (
      <img
        key={picture}
        id={id}
        src={picture}
        alt=""
        class={look}
        style={shape}
        loading="lazy"
        decoding="async"
        draggable={false}
        onError={() => setBroken(picture)}
      />
    );
  return (
    <span
      id={id}
      aria-hidden="true"
      class={`generated-avatar ${look}`}
      style={{ ...shape, '--hue': hueOf(name), fontSize: `${size * 0.38}px` }}
    >
      {initials(name)}
    </span>
  );
}
