/** The running program. It can't begin anew until the page says how. */
export const program = {
	/** Begins anew and hands a note to the next run; answers false where that isn't possible or wouldn't help. */
	restart: async (_note: string): Promise<boolean> => false,
	/** What the last run has left for this one; empty as a rule. */
	note: "",
};
