/*
 * Enters a single work for one category of a show. openSubmissionSelector decides what happens by
 * the type of the category and its candidates: the artist is confirmed straight away, works are
 * offered in a modal, and a lack of works leads to a hint. Both ways of entering end in
 * confirmSubmission. FeeLine lives here as well, because the modal tells the player whether the
 * next entry costs anything.
 */
import { formatMoney, withArticle } from '../../../core/format';
import { showToast } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { inLanguage } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { askModal, closeModal } from '../../../shell/overlays/modal';
import { LongList } from '../../../ui/long-list';
import { SONG_ROWS, SongRow } from '../../../ui/song-row';
import type { AwardCategory, AwardShow } from '../award-shows.data';
import { _awardFeeWasPaid } from '../entries';
import { candidatesFor, confirmSubmission } from '../submissions';

interface Place {
  show: AwardShow;
  category: AwardCategory;
}

/** Lets the player choose a work for one category. If only the artist can be entered, this happens at once. */
export function openSubmissionSelector({ show, category }: Place): void {
  const { name, type, genres } = category;
  // One candidate answers both questions below: whether anything fits at all and, for an artist
  // category, what to enter.
  const [first] = candidatesFor(category);
  if (type === 'artist') {
    // Thrown ahead of the confirmation, so a refused artist never reaches confirmSubmission.
    if (!first) {
      throw new Refusal(
        'Not Eligible',
        sentence`Your artist profile does not meet the requirements for ${name}.`,
      );
    }
    confirmSubmission(show, category, first.id);
  } else if (first) {
    // Passes on only the show and the category. Candidates looks the works up again when it is
    // drawn.
    askModal('Select Submission', Candidates, { show, category });
  } else {
    // Names what would fit: the genres if the category has them, such as "Rap / Trap", or else the
    // name of the category in lower case.
    const hint = genres?.join(' / ') ?? name.toLowerCase();
    showToast(
      'Not Eligible',
      sentence`No released ${type}s match the "${inLanguage(name)}" category. You need ${withArticle(hint)} ${type} from this award season — released this year, or last year within the past 12 months.`,
      'info',
    );
  }
}

function Candidates({ show, category }: Place) {
  return (
    <div class="text-ink">
      <p class="small mb-1">
        <b class="text-ink">{category.name}</b> · <FeeLine show={show} />
      </p>
      <LongList
        items={candidatesFor(category)}
        {...SONG_ROWS}
        keyOf={({ id }) => id}
        row={(contender) => (
          <SongRow
            title={contender.title}
            cover={contender.img}
            line={contender.rating ? `${Math.round(contender.rating)}% Quality` : 'Released'}
            onClick={() => {
              // Confirming comes first, so that if it throws, the modal stays open and the player
              // can choose another work.
              confirmSubmission(show, category, contender.id);
              closeModal();
            }}
          />
        )}
      />
    </div>
  );
}

/** The fee for the next entry. */
export const FeeLine = ({ show }: { show: AwardShow }) =>
  _awardFeeWasPaid(show) ? (
    <>Entry fee paid for this season</>
  ) : (
    <>Entry fee {formatMoney(show.cost)}, once for all categories</>
  );
