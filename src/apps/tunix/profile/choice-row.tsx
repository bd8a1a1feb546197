import { state } from '../../../core/state';
import { textOrName } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { RowText } from '../../../ui/row-text';
import { Tick } from '../../../ui/tick';
import { NO_PICTURE } from '../pieces/cards';
import css from './profile.module.css';

interface ChoiceRowProps {
  title: string;
  line: string;
  cover?: string | null;
  /** Missing where a tap leads on instead of choosing. */
  isChosen?: boolean;
  onClick: () => void;
}

/** An album, playlist or song that can be chosen for the page. */
export const ChoiceRow = ({ title, line, cover, isChosen, onClick }: ChoiceRowProps) => (
  <div class={css.choice}>
    <Cover src={cover || state.avatar} size={52} radius={3} instead={NO_PICTURE} />
    <RowText isPressed={isChosen} onClick={onClick}>
      <span dir="auto" class="block truncate text-left font-[660]">
        {title}
      </span>
      <span dir="auto" class="small block truncate text-left">
        {textOrName(line)}
      </span>
    </RowText>
    {isChosen === undefined ? <Icon name="chevron-right" class="text-ink-3" /> : <Tick isOn={isChosen} />}
  </div>
);

/** For a `LongList` of these rows. */
export const CHOICES = { rowHeight: 68, grows: 0.6 };
