/*
 * Sorts a typed code into two paths. A developer code sets its switch in the data manager at once
 * and closes the popup; other text, unless empty, goes to the redeem service, whose reply comes
 * later and is checked step by step before tickets are added. One flag lets a single request run
 * at a time, and both outcomes of the request clear it.
 */
import { EditBox, type Label, type Node, tween } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import { inAddress, memberOf } from "../scripts/platform/shared/post";
import { openLevel } from "../scripts/screens/openLevel";
import { Popup } from "../scripts/screens/Popup";
import { settings } from "../scripts/settings";

/** What the service calls unlock tickets. */
const TICKETS = "106";
const INVALID = "此兑换码无效";

/** Takes a typed code: those of the developers open their modes, all others go to the redeem service. */
export class RedeemUI extends Popup {
	/** Says what a code has brought. */
	getMask!: Node;
	getLabel!: Label;
	redeemCode = "";
	private isAsking = false;

	getInputRedeemCode(typed: EditBox | string): void {
		this.redeemCode = typed instanceof EditBox ? typed.text : typed;
	}

	clickRedeem(): void {
		const { dataManager, uiManager } = GameApp;
		// A code that the build doesn't set matches nothing, the empty text least of all.
		const is = (code: string) => code !== "" && this.redeemCode === code;
		const { testRun, ai, gm } = settings.developerCodes;
		if (is(testRun)) {
			dataManager.IsStartTestLevels = true;
			this.testLevel();
		} else if (is(ai)) {
			dataManager.isEnableAI = true;
			uiManager?.showToast("开启AI成功😎");
		} else if (is(gm)) dataManager.isOpenGM = true;
		else {
			// The popup stays open on this path, since the reward panel is shown in it once the
			// reply is there.
			this.askService();
			return;
		}
		this.hideView();
	}

	private askService(): void {
		if (this.isAsking) {
			GameApp.uiManager?.showToast("正在兑换，请稍等");
			return;
		}
		const refuse = () => {
			this.isAsking = false;
			GameApp.uiManager?.showToast(INVALID);
		};
		// Without a service address or a typed code nothing is sent, and the player sees the same
		// toast as after a failed request.
		if (!settings.services.redeem || !this.redeemCode) {
			refuse();
			return;
		}
		this.isAsking = true;
		const query = inAddress({ code: this.redeemCode, openid: GameApp.dataManager.openId });
		GameApp.httpManager.getJson(
			`${settings.services.redeem}/dy/get/reward${query}`,
			(reply) => {
				this.isAsking = false;
				this.take(reply);
			},
			refuse,
		);
	}

	private take(reply: unknown): void {
		const list = memberOf(reply, "data");
		const reward = Array.isArray(list) ? list[0] : undefined;
		// Null stands for a used code and must be tested first: its typeof is "object", so it
		// would pass the next check. An empty list gives undefined and counts as invalid.
		if (reward === null) {
			GameApp.uiManager?.showToast("已经兑换过了");
			return;
		}
		if (typeof reward !== "object") {
			GameApp.uiManager?.showToast(INVALID);
			return;
		}
		this.click();
		const count = Number(memberOf(reward, "count"));
		// The text "3" becomes 3 and passes, while "x" becomes NaN and stops here, as do 0 and
		// 1.5.
		if (memberOf(reward, "id") !== TICKETS || !Number.isInteger(count) || count <= 0) return;
		GameApp.dataManager.updateLockCount(count);
		// The tickets are booked before this check, so they count even if the popup was closed
		// during the request.
		if (this.valid) this.showGetMask(count);
	}

	showGetMask(count: number): void {
		this.getLabel.text = `恭喜获得提前体验次数x${count}`;
		const panel = this.node.child("pop_bd");
		if (panel) panel.active = false;
		this.getMask.active = true;
		this.getMask.scale = 0;
		tween(this.getMask)
			.to(0.1, { scale: 1 })
			.call(() => GameApp.audioManager.playEffect("bianshen"))
			.start();
	}

	/** Opens the level of the test run that is next; the panel leads on from there. */
	testLevel(): void {
		const { dataManager, uiManager } = GameApp;
		if (!dataManager.IsStartTestLevels) return;
		const levels = dataManager.getLevelConfigByType();
		if (dataManager.TestlevelsNumber < levels.length - 1) {
			openLevel(levels[dataManager.TestlevelsNumber]);
			return;
		}
		// Back to 0, so that a later run begins with the first level.
		dataManager.TestlevelsNumber = 0;
		dataManager.IsStartTestLevels = false;
		uiManager?.showToast("测试完成,关卡全部正常");
	}

	hideView(): void {
		this.close();
	}
}
