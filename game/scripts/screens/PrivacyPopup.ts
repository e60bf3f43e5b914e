import { type Label, type Node, storage } from "../../../engine";
import { hosts } from "../platform/hosts";
import { rzInfo } from "../platform/notices";
import { PlatformJudge } from "../platform/PlatformJudge";
import { SDKManager } from "../platform/SDKManager";
import { Popup } from "./Popup";

const consentKey = () => `${rzInfo().copyrightNum}_mlkqe__agreePrivacy`;

/** Asks for the consent to the privacy policy, or shows the policy to those who have given it. */
export class PrivacyPopup extends Popup {
	/** "同意" */
	agreeBtn!: Node;
	/** "不同意" */
	unAgreeBtn!: Node;
	/** "确定" */
	confirmBtn!: Node;
	/** The dark background. */
	bg!: Node;
	policyLabel!: Label;

	override start(): void {
		const hasAgreed = storage.get(consentKey()) === "1";
		for (const node of [this.bg, this.agreeBtn, this.unAgreeBtn]) node.active = !hasAgreed;
		this.confirmBtn.active = hasAgreed;
		this.policyLabel.text = SDKManager.getInstance().getYsStr();
	}

	clickAgreeBtn(): void {
		storage.set(consentKey(), "1");
		this.clickCloseBtn();
	}

	/** Leaves the game on OPPO and Huawei; elsewhere the popup stays. */
	clickUnAgreeBtn(): void {
		this.click();
		if (PlatformJudge.isOppo || PlatformJudge.isHW) hosts.exit();
	}

	clickConfirmBtn(): void {
		this.clickCloseBtn();
	}
}
