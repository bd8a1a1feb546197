import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { SheetRow } from '../../../ui/sheet-row';
import { lblUniqueMonthlyListeners } from '../../own-label/listeners';
import { InLabelColours, Logo } from '../../own-label/screens/room';
import { LBL_FOUND_COST, LBL_MIN_LEVEL } from '../../own-label/tables.data';

/** A button that opens the player's own label. Without one, it says what is missing for it. */
export function OwnLabelCard() {
  const { ownedLabel: own } = state;
  return (
    <section class="card py-1">
      <SheetRow
        icon={own ? undefined : 'crown'}
        colour="var(--color-violet-light)"
        picture={
          own && (
            <InLabelColours label={own}>
              <Logo label={own} size={44} />
            </InLabelColours>
          )
        }
        label={own ? 'Player-Owned Label' : 'Found Your Own'}
        value={own ? <bdi>{own.name}</bdi> : 'Start a Record Label'}
        line={own ? lineOf(own) : whatIsMissing()}
        chevron
        onClick={() => open('openMyLabel', {})}
      />
    </section>
  );
}

function lineOf(own: NonNullable<typeof state.ownedLabel>): string {
  const { length } = own.roster;
  const artists = length === 1 ? '1 artist' : sentence`${length} artists`;
  return sentence`${artists} · ${formatCompact(lblUniqueMonthlyListeners(own))} listeners`;
}

function whatIsMissing(): string {
  const { cash, careerLevel } = state;
  const capital = formatMoney(LBL_FOUND_COST);
  const money =
    cash >= LBL_FOUND_COST ? sentence`${capital} capital ✓` : sentence`${formatMoney(cash)} of ${capital}`;
  const level = sentence`Career Level ${LBL_MIN_LEVEL + 1}`;
  return `${money} · ${level}${careerLevel >= LBL_MIN_LEVEL ? ' ✓' : ''}`;
}
