import { cbc } from "@noble/ciphers/aes.js";
import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex, hexToBytes, utf8ToBytes } from "@noble/hashes/utils.js";
import { storage } from "../../../engine";

/** Keeps the player's records on the device: neither their names nor their contents can be read there. */
export class StorageManager {
	private cipher: { key: Uint8Array; iv: Uint8Array } | null = null;
	/** Stands behind each key, so that several users can share a device. */
	private id = "";

	/** From here on values are encrypted; before, they are kept as they are. */
	init(keyPhrase: string, ivPhrase: string): void {
		this.cipher = { key: md5(utf8ToBytes(keyPhrase)), iv: md5(utf8ToBytes(ivPhrase)) };
	}

	/** From here on everything is another user's. */
	setUser(id: string): void {
		this.id = id;
	}

	/** Keeps a value under a key; an empty one (null) removes the key. */
	set(key: string, value: unknown): void {
		if (!hasKey(key)) return;
		console.info("keywords1:", this.wholeKey(key));
		if (value === null || value === undefined) {
			console.warn("存储的值为空，则直接移除该存储");
			this.remove(key);
			return;
		}
		const text = asText(value);
		if (text !== null) storage.set(this.storedKey(key), this.cipher ? this.encrypt(text) : text);
	}

	/** The text under a key, or the default. Throws when it was written under other pass phrases or is damaged. */
	get(key: string, otherwise = ""): string {
		if (!hasKey(key)) return "";
		const stored = storage.get(this.storedKey(key));
		if (stored === null) return otherwise;
		return stored && this.cipher ? this.decrypt(stored) : stored;
	}

	/** The number under a key; the default in place of none. */
	getNumber(key: string, otherwise = 0): number {
		const text = this.get(key);
		return text === "0" ? 0 : Number(text) || otherwise;
	}

	/** Whether there is anything but "false" under a key. */
	getBoolean(key: string): boolean {
		return !["", "false"].includes(this.get(key));
	}

	/** What was kept as JSON; the default in place of nothing, and of what is no JSON. */
	getJson<T>(key: string, otherwise: T): T {
		try {
			return JSON.parse(this.get(key) || "null") || otherwise;
		} catch {
			return otherwise;
		}
	}

	remove(key: string): void {
		if (!hasKey(key)) return;
		console.info("remove key:", key);
		storage.remove(this.storedKey(key));
	}

	/** Removes everything on the device, also what others keep there. */
	clear(): void {
		storage.clear();
	}

	/** Keeps an unreadable entry as it is under a second key. */
	setAside(key: string): void {
		storage.setAside(this.storedKey(key));
	}

	private wholeKey(key: string): string {
		return this.id ? `${key}_${this.id}` : key;
	}

	private storedKey(key: string): string {
		return bytesToHex(md5(utf8ToBytes(this.wholeKey(key))));
	}

	private encrypt(text: string): string {
		const { key, iv } = this.cipher!;
		return bytesToHex(cbc(key, iv).encrypt(utf8ToBytes(text)));
	}

	private decrypt(stored: string): string {
		const { key, iv } = this.cipher!;
		return new TextDecoder("utf-8", { fatal: true }).decode(cbc(key, iv).decrypt(hexToBytes(stored)));
	}
}

function hasKey(key: string): boolean {
	if (!key) console.error("存储的key不能为空");
	return key !== "";
}

function asText(value: unknown): string | null {
	if (typeof value === "function") {
		console.error("储存的值不能为方法");
		return null;
	}
	if (typeof value !== "object") return String(value);
	try {
		return JSON.stringify(value);
	} catch {
		console.error("解析失败，str = ", value);
		return null;
	}
}
