import { useState } from 'preact/hooks';
import { Icon } from '../../ui/icon';
import { hueOf } from '../../ui/initials';
import { Sleeve } from '../new-career/sleeve';
import { pressing } from './card-text';
import type { CareerCard } from './cards';
import { realPortrait } from './portrait';
import './career-record.css';

interface CareerRecordProps {
  career: Pick<CareerCard, 'avatar' | 'genre' | 'fans'>;
  /** On the turntable. */
  isPlaying?: boolean;
}

/** An artist's face on a sleeve, and their record looking out of it: black at first, then gold and beyond. */
export function CareerRecord({ career, isPlaying }: CareerRecordProps) {
  const { avatar, fans } = career;
  const genre = career.genre || 'Pop';
  const [broken, setBroken] = useState<string | null>(null);
  const portrait = realPortrait(avatar);
  return (
    <div
      class={`career-record ${isPlaying ? 'career-record-plays' : ''}`}
      style={{ '--hue': hueOf(genre) }}
      onErrorCapture={() => setBroken(avatar)}
    >
      <span class={`vinyl career-disc career-disc-${pressing(fans)}`} />
      <Sleeve
        artist={{ genre, sex: 'Male', avatar: portrait && portrait !== broken ? portrait : '' }}
        class="career-sleeve"
      >
        {(!portrait || portrait === broken) && <Icon name="music" class="career-note" />}
      </Sleeve>
    </div>
  );
}
