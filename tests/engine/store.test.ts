/*
 * Checks what storage does when the browser refuses a write and when another tab changes a record.
 * A map plays the browser's storage and `room` limits the length of a text. The listeners that
 * `useBrowserStorage` registers are caught by name, so a test can call them as the browser would.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { storage } from "../../engine";
import { useBrowserStorage } from "../../engine/web/store";

/** What the browser keeps, and how many characters of a text it takes. */
let device: Map<string, string>;
let room: number;
let listeners: Record<string, (event: object) => void>;

/**
 * The store in use before the tests, kept because `useBrowserStorage` changes `storage` and each
 * test has to give it back.
 */
const { store } = storage;
beforeEach(() => {
	device = new Map();
	room = 10;
	listeners = {};
	const addEventListener = (name: string, fn: (event: object) => void) => {
		listeners[name] = fn;
	};
	vi.stubGlobal("addEventListener", addEventListener);
	// The page counts as hidden throughout, which is what the handler of `visibilitychange` finds
	// when a test calls it.
	vi.stubGlobal("document", { addEventListener, hidden: true });
	vi.stubGlobal("localStorage", {
		getItem: (key: string) => device.get(key) ?? null,
		setItem(key: string, text: string) {
			if (text.length > room) throw new Error("full");
			device.set(key, text);
		},
		removeItem: (key: string) => void device.delete(key),
	});
	storage.onRefused = vi.fn();
	useBrowserStorage();
});
afterEach(() => {
	storage.store = store;
	storage.onRefused = storage.onOutsideChange = () => {};
	vi.unstubAllGlobals();
});

it("holds what a full device refuses, says so, and writes it when there is room", () => {
	storage.set("small", "a");
	expect(storage.onRefused).not.toHaveBeenCalled();
	// These 13 characters exceed the room of 10, so `setItem` throws. The record can still be read
	// through `storage`, though the device has nothing under that key.
	storage.set("large", "a long record");
	expect(storage.onRefused).toHaveBeenCalledOnce();
	expect([storage.get("large"), device.get("large")]).toEqual(["a long record", undefined]);
	room = 100;
	listeners.visibilitychange({});
	expect(device.get("large")).toBe("a long record");
});

it("gives way to what another tab has been able to write, and tells of it", () => {
	// Refused for its length, so `storage` holds a text that the device lacks. The shorter text
	// from outside must replace it, or the held one would hide the newer record.
	storage.set("record", "a long record");
	storage.onOutsideChange = vi.fn();
	device.set("record", "newer");
	listeners.storage({ key: "record" });
	expect(storage.get("record")).toBe("newer");
	expect(storage.onOutsideChange).toHaveBeenCalledOnce();
});
