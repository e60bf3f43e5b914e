import { AdapterBase } from "./AdapterBase";
import { ADAPTERS } from "./adapters";
import { PlatformConfig } from "./PlatformConfig";
import { PlatformJudge } from "./PlatformJudge";
import { installReports } from "./statistics";

/** The one way to the host platform: its adapter, chosen at the first use and kept for the run. */
export class PlatformManager {
	private static adapter: AdapterBase | null = null;

	static getInstance(): AdapterBase {
		PlatformManager.adapter ??= chooseAdapter();
		return PlatformManager.adapter;
	}

	/** Code that a host adds may ask for an icon among the adverts; there is none. */
	static loadAdIcon(): void {}
}

/** A new adapter for the platform that the game runs on; in a debug build always the base adapter. */
export function chooseAdapter(): AdapterBase {
	if (PlatformConfig.isDebug) return new AdapterBase();
	const { host } = PlatformJudge;
	const adapter = new (host ? ADAPTERS[host] : AdapterBase)();
	console.info("PlatformJudge", PlatformJudge.getPlatformName());
	return adapter;
}

// Code that a host adds to its package finds both by name.
Object.assign(globalThis, { PlatformManager, PlatformJudge });
installReports();
