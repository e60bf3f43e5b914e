import { clock, engine, type Node } from "../../../../engine";
import { settings } from "../../settings";
import { StringUtil } from "../../utils/StringUtil";
import { hostObject } from "../hostObject";
import { answerOnce, attempt } from "../shared/attempt";
import { hostStyle, screenOf } from "../shared/hostStyle";
import type { HbsHost } from "./hbs";
import type { QgHost } from "./qg";
import type { TtHost } from "./tt";
import { type GameClubButton, WHATS_NEW, type WxHost } from "./wx";

/** Milliseconds after which a host that was asked a question won't answer any more. */
const ANSWER_LIMIT = 5000;
/** The same where the player has to decide. */
const DECISION_LIMIT = 120_000;
/** The first version of WeChat's library that can tell players of new versions. */
const SUBSCRIBING_VERSION = "2.32.1";

/** What became of the wish to be told of new versions. */
export type Subscription = "accept" | "reject" | "forbidden" | "too old" | "no answer";

type Answer<T> = (answer: T) => void;

const wx = () => hostObject<WxHost>("wx");
const tt = () => hostObject<TtHost>("tt");

/**
 * What screens ask of a host directly, whichever adapter serves.
 * Without that host nothing happens and the answer is no; each answer comes once, in a later frame.
 */
export const hosts = {
	/** Whether Douyin shows a side bar. */
	hasSidebar(answer: Answer<boolean>): void {
		ask(tt(), answer, false, (host, reply) =>
			host.checkScene({
				scene: "sidebar",
				success: ({ isExist }) => reply(isExist === true),
				fail: () => reply(false),
			}),
		);
	},

	/** Goes to Douyin's side bar; hears whether that came off. */
	openSidebar(answer: Answer<boolean>): void {
		ask(tt(), answer, false, (host, reply) =>
			host.navigateToScene({ scene: "sidebar", success: () => reply(true), fail: () => reply(false) }),
		);
	},

	/** Lays WeChat's game-club button over a node. */
	createGameClub(node: Node): GameClubButton | null {
		const host = wx();
		if (!host) return null;
		const { x, y } = node.toWorld();
		const { view } = engine;
		const style = hostStyle(screenOf(host), x - view.x, y - view.y, node.width, node.height);
		const button = attempt("the game club", () => host.createGameClubButton({ icon: "green", style }));
		if (!button) return null;
		return {
			show: () => void attempt("the game club", () => button.show()),
			hide: () => void attempt("the game club", () => button.hide()),
		};
	},

	/** Copies a text on WeChat. */
	copyText(text: string, answer: Answer<boolean>): void {
		ask(wx(), answer, false, (host, reply) =>
			host.setClipboardData({ data: text, success: () => reply(true), fail: () => reply(false) }),
		);
	},

	/** Opens another program of WeChat; hears whether the player has gone there. */
	openProgram(appId: string, path: string | null = null, answer: Answer<boolean> = () => {}): void {
		ask(
			appId ? wx() : undefined,
			answer,
			false,
			(host, reply) =>
				host.navigateToMiniProgram({
					appId,
					path: path ?? undefined,
					success: () => reply(true),
					fail: () => reply(false),
				}),
			DECISION_LIMIT,
		);
	},

	/** Opens WeChat's customer-service chat, if the build has an address for it. */
	openCustomerService(): void {
		const { customerServiceUrl: url, customerServiceCorpId: corpId } = settings;
		const host = wx();
		if (host && url)
			attempt("customer service", () => host.openCustomerServiceChat({ extInfo: { url }, corpId }));
	},

	/** Whether the player keeps the game in WeChat's own list. */
	isInPlayersList(answer: Answer<boolean>): void {
		ask(wx(), answer, false, (host, reply) =>
			host.checkIsAddedToMyMiniProgram({
				success: ({ added }) => reply(added === true),
				fail: () => reply(false),
			}),
		);
	},

	/** Whether WeChat tells the player of new versions. */
	isSubscribed(answer: Answer<boolean>): void {
		ask(wx(), answer, false, (host, reply) =>
			host.getSetting({
				withSubscriptions: true,
				success: ({ subscriptionsSetting }) => reply(subscriptionsSetting?.[WHATS_NEW] === "accept"),
				fail: () => reply(false),
			}),
		);
	},

	/** Asks the player whether WeChat may tell of new versions. */
	subscribe(answer: Answer<Subscription>): void {
		const version = attempt("its version", () => wx()?.getSystemInfoSync().SDKVersion) ?? "";
		if (wx() && StringUtil.compareVersion(version, SUBSCRIBING_VERSION) < 0) {
			clock.answer(() => answer("too old"));
			return;
		}
		ask<WxHost, Subscription>(
			wx(),
			answer,
			"no answer",
			(host, reply) =>
				host.requestSubscribeSystemMessage({
					msgTypeList: [WHATS_NEW],
					success: ({ [WHATS_NEW]: choice }) =>
						reply(choice === "accept" || choice === "reject" ? choice : "forbidden"),
					fail: () => reply("no answer"),
				}),
			DECISION_LIMIT,
		);
	},

	/** Calls back whenever the player returns to the game on WeChat, until the returned function is called. */
	onReturn(listener: () => void): () => void {
		const host = wx();
		const heard = () => clock.answer(listener);
		attempt("telling of returns", () => host?.onShow(heard));
		return () => void attempt("telling of returns", () => host?.offShow(heard));
	},

	/** Leaves the game on Huawei and on quick-game hosts. */
	exit(): void {
		const host = hostObject<HbsHost>("hbs") ?? hostObject<QgHost>("qg");
		if (host) attempt("leaving the game", () => host.exitApplication({}));
	},
};

/** Puts a question to a host that may be absent, refuse it, or never answer. */
function ask<Host extends object, T = boolean>(
	host: Host | undefined,
	answer: Answer<T>,
	silence: NoInfer<T>,
	question: (host: Host, reply: Answer<T>) => void,
	limit = ANSWER_LIMIT,
): void {
	const reply = answerOnce<[T]>(answer, limit, silence);
	const refuse = () => reply(silence);
	if (host) attempt("a question", () => question(host, reply), refuse);
	else refuse();
}
