import { settings } from "../settings";
import { hostObject } from "./hostObject";
import type { AccountHost } from "./hosts/common";
import type { TtHost } from "./hosts/tt";
import type { WxHost } from "./hosts/wx";
import { PlatformJudge } from "./PlatformJudge";
import { attempt } from "./shared/attempt";
import { post, type Requester } from "./shared/post";

/** Which form of the reports runs: the console tells it. */
const VERSION = "12.11";

/** Sends one report to the statistics service. */
export function sendReport(host: Requester, data: Record<string, string>): void {
	post(host, settings.services.statistics, "/api/statistics/upload/data", { data }, () =>
		console.info("关卡打点上传"),
	);
}

/** Gives the objects of Douyin and WeChat the call by which levels are reported; code that a host adds may use it, too. */
export function installReports(): void {
	if (PlatformJudge.isTT) install<TtHost>("tt", (host) => host.getLaunchOptionsSync().extra?.appId);
	else if (PlatformJudge.isWX) install<WxHost>("wx", (host) => host.getAccountInfoSync().miniProgram.appId);
}

function install<Host extends AccountHost>(
	name: "tt" | "wx",
	appIdOf: (host: Host) => string | undefined,
): void {
	const host = hostObject<Host>(name);
	if (!host) return;
	const appId = attempt("its own id", () => appIdOf(host)) ?? "";
	console.info("appId:", appId);
	console.info(VERSION);
	attempt("the reports", () => {
		host.selfReportAnalytics = (event, data) => sendReport(host, { appId, ...data, event });
	});
}
