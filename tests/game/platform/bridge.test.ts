/*
 * Tests how the game finds out where it runs and how it asks that host for rewarded videos,
 * shortcuts and the exit dialog. A case sets engine.host, stubs the globals that a host would
 * install, calls the real platform code and reads the answers from spies. The tests move time on
 * themselves with frames and seconds, so an answer that comes later needs its frames before it is
 * checked. Both engine.host and the globals outlive a test and have to be put back after it.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { engine, touches } from "../../../engine";
import { AdapterBase } from "../../../game/scripts/platform/AdapterBase";
import type { HostServices } from "../../../game/scripts/platform/hostServices";
import { PlatformJudge } from "../../../game/scripts/platform/PlatformJudge";
import { SDKManager } from "../../../game/scripts/platform/SDKManager";
import { frames, freshScene, seconds } from "../../engine/stage";

freshScene();
beforeEach(() => {
	vi.spyOn(console, "warn").mockReturnValue();
});
// A global left behind would make the next test find the wrong host.
afterEach(() => {
	vi.unstubAllGlobals();
	engine.host = "other";
});

// Some hosts also carry another's object: qq, tt and ks come with wx, hw and mz with qg, so the
// more special object must win. oppo and vivo both show qg and differ only by setLoadingProgress.
it.each([
	["dev", {}],
	["wx", { wx: {} }],
	["qq", { wx: {}, qq: {} }],
	["tt", { wx: {}, tt: {} }],
	["ks", { wx: {}, ks: {} }],
	["oppo", { qg: { setLoadingProgress() {} } }],
	["vivo", { qg: {} }],
	["hw", { qg: {}, hbs: {} }],
	["mz", { qg: {}, mz_jsb: {} }],
	["bd", { swan: {} }],
])("knows the host %s by its objects", (name, objects) => {
	for (const [key, value] of Object.entries(objects)) vi.stubGlobal(key, value);
	expect(PlatformJudge.getPlatformName()).toBe(name);
});

/** Services whose videos are ready or not, and end with an outcome. */
function services(ready: boolean, outcome: boolean): Partial<HostServices> {
	return { Ad: { isAdReady: () => ready, openAd: (_name, done) => done?.(outcome, {}), closeAd() {} } };
}

// Some outcomes run against the expected answer on purpose: the desktop earns although its video
// would end with false, and the video that is not ready earns nothing although it would end with
// true.
it.each([
	["in a browser earns at once", "mobile-browser", undefined, true],
	["on a desktop earns at once, whatever services there are", "desktop-browser", services(true, false), true],
	["in an app's page is watched first", "mobile-browser", services(true, false), false],
	["that was watched earns", "android", services(true, true), true],
	["that was broken off earns nothing", "android", services(true, false), false],
	["that is not ready answers, too", "android", services(false, true), false],
	["without any services answers, too", "other", undefined, false],
	["that the services cannot play answers, too", "android", {}, false],
] as const)("a rewarded video %s", (_what, host, Define, expected) => {
	engine.host = host;
	if (Define) vi.stubGlobal("Define", Define);
	const done = vi.fn();
	new AdapterBase().showVideo({}, done);
	// The whole list of calls is compared, so a second answer fails just as a missing one does.
	expect(done.mock.calls).toEqual([[expected, ""]]);
});

it("the game stands while an app plays a video, and what was watched earns even when the app says so late", () => {
	engine.host = "android";
	let close = (_ok: boolean) => {};
	const openAd = (_name: string, done?: (ok: boolean, info: unknown) => void) => {
		// Opening the video answers nothing yet; the test ends it later through close.
		close = (ok) => done?.(ok, {});
	};
	vi.stubGlobal("Define", { Ad: { isAdReady: () => true, openAd, closeAd() {} } });
	const done = vi.fn();
	const update = vi.fn();
	const stop = engine.during("tweens", update);
	new AdapterBase().showVideo({}, done);
	seconds(300);
	expect([done.mock.calls, update.mock.calls]).toEqual([[], []]);
	// With no word from the app, a touch gets the game going again, and the video counts as broken
	// off for now.
	touches.down(0, { x: 0, y: 0 });
	seconds(1.1);
	expect(done.mock.calls).toEqual([[false, ""]]);
	expect(update).toHaveBeenCalled();
	// The late true adds a second answer, and its repetition adds none.
	close(true);
	close(true);
	frames(2);
	expect(done.mock.calls).toEqual([
		[false, ""],
		[true, ""],
	]);
	stop();
});

it.each([
	["a quick game", { qg: {} }, "other"],
	["a quick game with services", { qg: {}, Define: {} }, "other"],
	["another host", { wx: {} }, "other"],
	["an app", { Define: {} }, "android"],
	["a browser", {}, "mobile-browser"],
])("tells %s by what is installed, though all show the game in a page", (_what, objects, expected) => {
	// The cases start out as a browser, and initEvent corrects that from the globals. qg outweighs
	// Define: a quick game with services becomes "other", not "android".
	engine.host = "mobile-browser";
	const installShortcut = vi.fn();
	const hasShortcutInstalled = ({ success }: { success(there: boolean): void }) => success(false);
	for (const [key, value] of Object.entries(objects))
		vi.stubGlobal(key, key === "qg" ? { hasShortcutInstalled, installShortcut } : value);
	SDKManager.getInstance().initEvent();
	SDKManager.getInstance().addShortcut();
	frames(2);
	expect([engine.host, installShortcut.mock.calls.length]).toEqual([expected, "qg" in objects ? 1 : 0]);
});

it("the back key of an app, which looks like a browser, opens one exit dialog for quick presses", () => {
	engine.host = "mobile-browser";
	const openExitGame = vi.fn();
	vi.stubGlobal("Define", { Pay: { isSupportExit: () => true, openExitGame } });
	SDKManager.getInstance().initEvent();
	const press = () => (globalThis as unknown as { HomeMain: { exitApp(): void } }).HomeMain.exitApp();
	// Two presses with no frame between them count as one; four frames later the dialog can open
	// again.
	press();
	press();
	expect(openExitGame).toHaveBeenCalledOnce();
	frames(4);
	press();
	expect(openExitGame).toHaveBeenCalledTimes(2);
});
