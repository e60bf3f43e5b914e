import { Button, type Label, type Node } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { hosts, type Subscription } from "../platform/hosts";
import { PlatformJudge } from "../platform/PlatformJudge";
import { Popup } from "./Popup";

/** What the player is told when there is no subscription; after a failed request nothing. */
const REFUSALS: Partial<Record<Subscription, string>> = {
	reject: "请点击右上角三个点 进入设置打开订阅消息开关",
	forbidden: "后台被禁止订阅",
	"too old": "版本太低 不支持订阅",
};

/** Has WeChat tell the player of new versions. */
export class DingYuePopup extends Popup {
	/** The button's text. */
	label!: Label;
	dingYueBtn!: Node;

	override start(): void {
		if (!PlatformJudge.isWX) return;
		this.showUI(false);
		hosts.isSubscribed((isSubscribed) => this.showUI(isSubscribed));
	}

	private showUI(isSubscribed: boolean): void {
		if (!this.valid) return;
		const button = this.dingYueBtn.get(Button);
		if (button) button.interactable = !isSubscribed;
		this.label.text = isSubscribed ? "已订阅" : "点击订阅";
	}

	clickDingYueBtn(): void {
		this.click();
		if (!PlatformJudge.isWX) {
			GameApp.uiManager?.showToast("当前渠道不支持订阅");
			return;
		}
		hosts.subscribe((answer) => {
			const refusal = REFUSALS[answer];
			if (answer === "accept") this.showUI(true);
			else if (refusal) GameApp.uiManager?.showToast(refusal);
			else console.info("订阅失败");
		});
	}
}
