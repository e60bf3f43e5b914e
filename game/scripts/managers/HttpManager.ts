import { clock } from "../../../engine";
import { hostObject } from "../platform/hostObject";
import { PlatformJudge } from "../platform/PlatformJudge";

const TIME_OUT = 5000;
const HEADER = { "Content-Type": "application/json;charset=utf-8" };

/** The request call that some hosts offer in place of the browser's. */
interface RequestHost {
	request(options: {
		url: string;
		method: "GET";
		header: Record<string, string>;
		timeout?: number;
		success: (reply: { data: unknown }) => void;
		fail: (error: unknown) => void;
	}): void;
}

/** Asks web services for JSON. */
export class HttpManager {
	/** One GET request: the parsed body, or what went wrong, arrives in a later frame. */
	getJson(url: string, onSuccess?: (body: unknown) => void, onFail?: (error: unknown) => void): void {
		const succeed = (body: unknown) => clock.answer(() => onSuccess?.(body));
		const fail = (error: unknown) => {
			console.warn("request failed:", error);
			clock.answer(() => onFail?.(error));
		};
		const host = requestHost();
		if (!host) {
			getByFetch(url).then(succeed, fail);
			return;
		}
		// Douyin sets its own time-out.
		const timeout = PlatformJudge.isTT ? undefined : TIME_OUT;
		host.request({ url, method: "GET", header: HEADER, timeout, success: ({ data }) => succeed(data), fail });
	}
}

function requestHost(): RequestHost | undefined {
	if (PlatformJudge.isTT) return hostObject<RequestHost>("tt");
	if (PlatformJudge.isWX) return hostObject<RequestHost>("wx");
	return PlatformJudge.isKS ? hostObject<RequestHost>("ks") : undefined;
}

async function getByFetch(url: string): Promise<unknown> {
	const reply = await fetch(url, { headers: HEADER, signal: AbortSignal.timeout(TIME_OUT) });
	if (reply.status !== 200) throw reply;
	return reply.json();
}
