interface CampaignButtonProps {
  country: string;
  /** In dollars. */
  price: string;
  /** A campaign is running there already. */
  isActive?: boolean;
  onClick: () => void;
}

/** Starts a campaign in one country. */
export const CampaignButton = ({ country, price, isActive, onClick }: CampaignButtonProps) => (
  <button
    type="button"
    disabled={isActive}
    class="finger shrink-0 rounded-full bg-violet-soft px-3.5 py-2 font-[680] text-[13px] text-violet-pale active:opacity-60 disabled:bg-riser disabled:text-ink-3"
    onClick={onClick}
  >
    {isActive ? 'Campaign active' : `Campaign · ${price}`}
    <span class="sr-only"> {country}</span>
  </button>
);
