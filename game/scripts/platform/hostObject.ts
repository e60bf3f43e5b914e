/** The global objects by which the hosts make themselves known. */
export type HostName = "wx" | "qq" | "tt" | "ks" | "qg" | "hbs" | "mz_jsb" | "swan";

/** A host's object, or nothing elsewhere; the caller says what it needs of it. */
export function hostObject<Host extends object>(name: HostName): Host | undefined {
	return (globalThis as Record<string, unknown>)[name] as Host | undefined;
}
