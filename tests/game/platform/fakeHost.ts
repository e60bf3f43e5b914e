import { afterEach, beforeEach, vi } from "vitest";
import { clock } from "../../../engine";
import { GameApp } from "../../../game/scripts/app/GameApp";
import type { AdapterBase } from "../../../game/scripts/platform/AdapterBase";
import type { HostName } from "../../../game/scripts/platform/hostObject";
import { PlatformConfig } from "../../../game/scripts/platform/PlatformConfig";
import type { HostCode } from "../../../game/scripts/platform/PlatformJudge";
import { chooseAdapter } from "../../../game/scripts/platform/PlatformManager";
import { installReports } from "../../../game/scripts/platform/statistics";
import { settings } from "../../../game/scripts/settings";
import { frames, freshScene, seconds } from "../../engine/stage";

/** The objects by which a host makes itself known; the first one takes the calls. */
const OBJECTS = {
	wx: ["wx"],
	tt: ["tt"],
	ks: ["ks"],
	qq: ["qq"],
	vivo: ["qg"],
	oppo: ["qg"],
	hw: ["hbs"],
	mz: ["qg", "mz_jsb"],
	bd: ["swan"],
} as const satisfies Record<HostCode, readonly HostName[]>;

type Handler = (value?: unknown) => void;

/** An advert of whatever kind. By default it plays when asked. */
export class FakeAdvert {
	/** What becomes of the next calls; without an entry they come off. */
	shows: ("refused" | "silent")[] = [];
	loads: ("refused" | "silent")[] = [];
	style = { left: 0, top: 0, width: 0, height: 0 };
	hide = vi.fn();
	destroy = vi.fn();
	onLoad = this.on("load");
	onError = this.on("error");
	onClose = this.on("close");
	onResize = this.on("resize");
	/** Whether the host fits the style by itself, adds the real size to it, or leaves it to the game. */
	resize(width: number, height: number, fits: "style" | "real" | "told"): void {
		if (fits === "style") Object.assign(this.style, { width, height });
		if (fits === "real") Object.assign(this.style, { realWidth: width, realHeight: height });
		this.tell("resize", fits === "told" ? { width, height } : undefined);
	}
	show = vi.fn(() => outcome(this.shows));
	load = vi.fn(async () => {
		await outcome(this.loads);
		this.tell("load", { adList: ["entry"] });
	});
	private handlers: Record<string, Handler[]> | undefined;

	constructor(readonly unit: object) {
		Object.assign(this.style, (unit as { style?: object }).style);
	}

	tell(event: string, value?: unknown): void {
		for (const handler of this.handlers?.[event] ?? []) handler(value);
	}

	private on(event: string) {
		return (handler: Handler) => {
			this.handlers ??= {};
			(this.handlers[event] ??= []).push(handler);
		};
	}
}

function outcome(plan: ("refused" | "silent")[]): Promise<void> {
	const next = plan.shift();
	if (next === "refused") return Promise.reject(new Error("no advert"));
	return next === "silent" ? new Promise(() => {}) : Promise.resolve();
}

export interface FakeHost {
	adapter: AdapterBase;
	/** The adverts that were made, by the call that made them. */
	adverts(call: string): FakeAdvert[];
	advert(call: string): FakeAdvert;
}

/** Installs a host with these calls beside those for adverts, and its adapter. */
export function install(code: HostCode, calls: object = {}): FakeHost {
	const made: Record<string, FakeAdvert[]> = {};
	const maker = (call: string) => (unit: object) => {
		const advert = new FakeAdvert(unit);
		(made[call] ??= []).push(advert);
		(unit as { success?(): void }).success?.();
		return advert;
	};
	const makers = [
		"RewardedVideoAd",
		"BannerAd",
		"InterstitialAd",
		"InsertAd",
		"NativeAd",
		"CustomAd",
		"GridAd",
	];
	const host = {
		getSystemInfoSync: () => ({ screenWidth: 375, screenHeight: 667, host: { appId: "app" } }),
		...Object.fromEntries(makers.map((name) => [`create${name}`, maker(`create${name}`)])),
		...(code === "oppo" && { setLoadingProgress() {} }),
		...calls,
	};
	return {
		adapter: start(code, host),
		adverts: (call) => made[call] ?? [],
		advert: (call) => made[call]!.at(-1)!,
	};
}

/** The adapter that the game picks for a host object. */
export function start(code: HostCode, host: object): AdapterBase {
	for (const name of OBJECTS[code]) vi.stubGlobal(name, host);
	installReports();
	return chooseAdapter();
}

/** What the player was told. */
export const toasts: string[] = [];
/** Everything in the console. */
export const logged: string[] = [];

/** A game whose build has an id for every advert and an address for every service. */
export function freshGame(): void {
	freshScene();
	const kept = { config: structuredClone(PlatformConfig), services: { ...settings.services } };
	const date = clock.date;
	beforeEach(() => {
		toasts.length = 0;
		logged.length = 0;
		for (const method of ["log", "warn", "info"] as const)
			vi.spyOn(console, method).mockImplementation((...message) => {
				logged.push(JSON.stringify(message));
			});
		clock.date = () => 1.7e12 + clock.now;
		GameApp.uiManager = { showToast: (text: string) => toasts.push(text) } as never;
		Object.assign(GameApp.dataManager, { openId: "", isOpenGM: false });
		PlatformConfig.isDebug = false;
		for (const block of Object.values(PlatformConfig)) if (typeof block === "object") fill(block);
		PlatformConfig.tt.loginService = "https://login.test";
		Object.assign(settings.services, { game: "https://game.test", statistics: "https://count.test" });
	});
	afterEach(() => {
		vi.unstubAllGlobals();
		clock.date = date;
		GameApp.uiManager = null;
		Object.assign(settings.services, kept.services);
		for (const [code, block] of Object.entries(kept.config))
			if (typeof block === "object") Object.assign(PlatformConfig[code as HostCode], block);
		PlatformConfig.isDebug = kept.config.isDebug;
	});
}

function fill(block: object): void {
	for (const [key, value] of Object.entries(block)) {
		if (Array.isArray(value)) Object.assign(block, { [key]: ["unit"] });
		else if (typeof value === "object") fill(value);
		else Object.assign(block, { [key]: "unit" });
	}
}

/** Lets promises settle and so much time pass. */
export async function pass(time = 0.2): Promise<void> {
	await new Promise((done) => setImmediate(done));
	seconds(time);
	await new Promise((done) => setImmediate(done));
	frames(2);
}
