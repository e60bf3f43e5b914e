let ids = 0;

/** An id that no other piece of markup has: many share a document. */
export const nextId = (): string => `i${ids++}`;

/** A number as markup has it. */
export const n = (value: number): string => String(Math.round(value * 1000) / 1000);

/** A colour as markup has it. */
export const css = (color: number): string => `#${color.toString(16).padStart(6, "0")}`;

/** A text as markup has it. */
export const escaped = (text: string): string => text.replaceAll("&", "&amp;").replaceAll("<", "&lt;");
