import { GameApp } from "../app/GameApp";
import { HostAdapter } from "./HostAdapter";
import type { AccountHost } from "./hosts/common";
import { attempt } from "./shared/attempt";
import { type Message, post } from "./shared/post";

/** A host that knows its players: they are logged in, what they do is counted, and new versions reach them. */
export abstract class AccountAdapter extends HostAdapter {
	protected abstract readonly host: AccountHost;
	protected readonly updateQuestion: string = "新版本已经准备好，是否重启应用？";

	/** Changes the host's login code for the player's open id. A reply without one is no login. */
	protected exchangeCode(
		base: string,
		path: string,
		query: Message["query"],
		openIdIn: (reply: unknown) => unknown,
	): void {
		post(this.host, base, path, { query }, (reply) => {
			const openId = openIdIn(reply);
			if (typeof openId !== "string" || !openId) {
				console.info("登录失败！");
				return;
			}
			GameApp.dataManager.openId = openId;
			this.loggedIn();
		});
	}

	protected loggedIn(): void {
		this.countEvent(0);
	}

	/** Tells the host of a login (0) or a watched video (1). */
	protected countEvent(kind: 0 | 1): void {
		const { dataManager, appConst } = GameApp;
		attempt("counting an event", () =>
			this.host.uploadUserEvent?.(dataManager.openId, kind, appConst.GameId),
		);
	}

	override reportAnalytics(event = "", id = "", state = ""): void {
		const { openId: openid } = GameApp.dataManager;
		if (event && id && state && openid) this.report(event, { state, id, openid });
	}

	protected report(event: string, data: Record<string, string>): void {
		attempt("a report", () => this.host.selfReportAnalytics?.(event, data));
	}

	override onUpdateReady(): void {
		attempt("watching for updates", () => {
			const manager = this.host.getUpdateManager();
			manager.onCheckForUpdate?.((result) => console.info("有新版本:", result?.hasUpdate));
			manager.onUpdateFailed?.(() => console.info("新版本下载失败"));
			manager.onUpdateReady(() => this.offerRestart(() => manager.applyUpdate()));
		});
	}

	/** Some hosts call back, others promise the player's choice. */
	private offerRestart(restart: () => void): void {
		let isDecided = false;
		const decide = (choice?: { confirm?: boolean }) => {
			if (isDecided || !choice?.confirm) return;
			isDecided = true;
			attempt("the update", restart);
		};
		attempt("asking about the update", () => {
			const options = { title: "更新提示", content: this.updateQuestion, success: decide };
			const promised = this.host.showModal(options) as Promise<{ confirm?: boolean }> | undefined;
			promised?.then?.(decide, () => {});
		});
	}
}
