/** "Glass Tide (Acoustic) (Live)": each new version or edition adds its mark. */
export const editionTitle = (title: string, mark: string): string => `${title} (${mark})`;
