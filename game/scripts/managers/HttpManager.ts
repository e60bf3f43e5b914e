import { hostObject } from "../platform/hostObject";
import { PlatformJudge } from "../platform/PlatformJudge";
import { answerOnce } from "../platform/shared/attempt";
import { type Requester, request } from "../platform/shared/post";

const TIME_OUT = 5000;
/** Milliseconds after which a host won't answer any more, whatever its own time-out is. */
const SILENCE = 65_000;
const HEADER = { "Content-Type": "application/json;charset=utf-8" };

/** Asks web services for JSON. */
export class HttpManager {
	/** One GET request: the parsed body, or what went wrong, arrives in a later frame. */
	getJson(url: string, onSuccess?: (body: unknown) => void, onFail?: (error: unknown) => void): void {
		// The rest of the address may name the player, and an error may quote it.
		const [address] = url.split("?");
		console.info("request:", address);
		const failed = (error: unknown) => {
			console.warn("request failed:", address);
			onFail?.(error);
		};
		const answer = answerOnce<[() => void]>(
			(tell) => tell(),
			SILENCE,
			() => failed("no answer"),
		);
		const succeed = (body: unknown) =>
			answer(() => {
				console.info("request answered:", address);
				onSuccess?.(body);
			});
		const fail = (error: unknown) => answer(() => failed(error));
		const host = requester();
		if (!host) {
			getByFetch(url).then(succeed, fail);
			return;
		}
		// Douyin sets its own time-out.
		const timeout = PlatformJudge.isTT ? undefined : TIME_OUT;
		request(host, { url, method: "GET", header: HEADER, timeout }, succeed, fail);
	}
}

/** The request call that some hosts offer in place of the browser's. */
function requester(): Requester | undefined {
	if (PlatformJudge.isTT) return hostObject("tt");
	if (PlatformJudge.isWX) return hostObject("wx");
	return PlatformJudge.isKS ? hostObject("ks") : undefined;
}

async function getByFetch(url: string): Promise<unknown> {
	const reply = await fetch(url, { headers: HEADER, signal: AbortSignal.timeout(TIME_OUT) });
	if (reply.status !== 200) throw reply;
	return reply.json();
}
