import { type RecordList, records } from "../../../engine";

/** Answers with an error that says what has failed. */
async function or<T>(words: string, doing: Promise<T>): Promise<T> {
	try {
		return await doing;
	} catch (cause) {
		throw new Error(words, { cause });
	}
}

/** The database in which developers read what they have done. */
export class DataBaseJv {
	private static list: RecordList | null = null;

	static async open(): Promise<void> {
		DataBaseJv.list = await or("Failed to open the database", records.open("mydb", "items"));
	}

	/** Adds a record; tells the key that it got. */
	static addItem(record: object): Promise<number> {
		return or("Failed to add item to the database", DataBaseJv.opened.add(record));
	}

	static clearAllItems(): Promise<void> {
		return or("Failed to clear items from the database", DataBaseJv.opened.clear());
	}

	private static get opened(): RecordList {
		if (!DataBaseJv.list) throw new Error("the database isn't open");
		return DataBaseJv.list;
	}
}
