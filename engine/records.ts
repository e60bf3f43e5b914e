/** A list of records that outlives the run. */
export interface RecordList {
	/** Adds a record; tells the key that it got. */
	add(record: object): Promise<number>;
	/** Removes all records. */
	clear(): Promise<void>;
}

/** The device's database. In memory until the page puts its own beneath. */
export const records = {
	/** Opens a list by the names of its database and of itself. */
	async open(_database: string, _list: string): Promise<RecordList> {
		const kept: object[] = [];
		return {
			add: async (record) => kept.push(record),
			clear: async () => {
				kept.length = 0;
			},
		};
	},
};
