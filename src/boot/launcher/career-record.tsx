import { useState } from 'preact/hooks';
import { Icon } from '../../ui/icon';
import { hueOf } from '../../ui/initials';
import { Sleeve } from '../../ui/sleeve';
import { pressing } from './card-text';
import type { CareerCard } from './cards';
import css from './career-record.module.css';
import { realPortrait } from './portrait';

interface CareerRecordProps {
  career: Pick<CareerCard, 'avatar' | 'genre' | 'fans'>;
  /** On the turntable. */
  isPlaying?: boolean;
  class?: string;
}

/** An artist's face on a sleeve, and their record looking out of it: black at first, then gold and beyond. */
export function CareerRecord({ career, isPlaying, class: classes = '' }: CareerRecordProps) {
  const { avatar, fans } = career;
  const genre = career.genre || 'Pop';
  const [broken, setBroken] = useState<string | null>(null);
  const portrait = realPortrait(avatar);
  return (
    <div
      class={`${css.record} ${isPlaying ? css.plays : ''} ${classes}`}
      style={{ '--hue': hueOf(genre) }}
      onErrorCapture={() => setBroken(avatar)}
    >
      <span class={`vinyl ${css.disc} ${css[pressing(fans)] ?? ''}`} />
      <Sleeve
        artist={{ genre, sex: 'Male', avatar: portrait && portrait !== broken ? portrait : '' }}
        class={css.sleeve}
      >
        {(!portrait || portrait === broken) && <Icon name="music" class={css.note} />}
      </Sleeve>
    </div>
  );
}
