import { useState } from 'preact/hooks';
import { Icon } from '../../ui/icon';
import { hueOf } from '../../ui/initials';
import { Sleeve } from '../../ui/sleeve';
import type { CareerCard } from './cards';
import css from './career-record.module.css';

interface CareerRecordProps {
  career: Pick<CareerCard, 'avatar' | 'genre' | 'sex'>;
  class?: string;
}

/** The artist's picture on the sleeve of a record. */
export function CareerRecord({ career, class: classes = '' }: CareerRecordProps) {
  const { avatar, sex = 'Male' } = career;
  const genre = career.genre || 'Pop';
  const [broken, setBroken] = useState<string | null>(null);
  const portrait = realPortrait(avatar);
  return (
    <div
      class={`${css.record} ${classes}`}
      style={{ '--hue': hueOf(genre) }}
      onErrorCapture={() => setBroken(avatar)}
    >
      <span class={`vinyl ${css.disc}`} />
      <Sleeve
        artist={{ genre, sex, avatar: portrait && portrait !== broken ? portrait : '' }}
        class={css.sleeve}
      >
        {(!portrait || portrait === broken) && <Icon name="music" class={css.note} />}
      </Sleeve>
    </div>
  );
}

/**
 * The picture of a career, or null if it is just a letter on a coloured square. Other drawings aren't shown, either: one
 * that unfolds without end would keep the player from all careers.
 */
const realPortrait = (avatar: string | null): string | null =>
  avatar && /^(assets\/|data:image\/[\w.-]+[;,])/i.test(avatar) ? avatar : null;
