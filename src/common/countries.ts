/** A country inside a sentence. Some need their article: "outside the United States". */
export const withItsArticle = (country: string): string =>
  /^(?:United |Netherlands|Philippines|Czech Republic|Dominican Republic|Bahamas|Gambia|Maldives|U[KS]A?$)/.test(
    country,
  )
    ? `the ${country}`
    : country;
