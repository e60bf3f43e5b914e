import { attempt } from "./shared/attempt";

/** What app builds bring along: adverts, exit dialog, pages, statistics. */
export interface HostServices {
	Ad: {
		openAd(placement: string, done?: (ok: boolean, info: unknown) => void): void;
		closeAd(placement: string): void;
		isAdReady(placement: string): boolean;
	};
	Pay: {
		isSupportExit(): boolean;
		openExitGame(): void;
		isMoreGameBtn(): boolean;
		openMoreGame(): void;
	};
	Tj: {
		tJCustomEvent(name: string): void;
		tJSendTrackingEvent(event: string, description: string): void;
	};
	Core: {
		openPrivacyPolicy(): void;
		openUserAgreement(): void;
		getConfigTanvelValue(key: string): string;
		getChannel(): string;
	};
}

/** Whether the build has services: an app has them, and a browser doesn't. */
export const hasServices = () => askServices(() => true) === true;

/** Asks the services that the build has installed under the global name `Define`; without them there is no answer. */
export function askServices<T>(question: (services: HostServices) => T): T | undefined {
	const services = (globalThis as { Define?: HostServices }).Define;
	return services && attempt("its services", () => question(services));
}
