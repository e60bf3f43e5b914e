import { settings } from "../settings";

/** Who answers for the game; a host may bring its own record before the game starts. */
export interface NoticeRecord {
	copyrightOwner: string;
	/** The registration number; the privacy consent is stored under it. */
	copyrightNum: string;
	prodName: string;
	company: string;
}

/** The host's record, or the build's, which everybody finds under the global name `rzInfo` from then on. */
export function rzInfo(): NoticeRecord {
	const host = globalThis as { rzInfo?: NoticeRecord };
	host.rzInfo ??= { ...settings.notice };
	return host.rzInfo;
}

export function healthNotice(): string {
	const { copyrightOwner, copyrightNum } = rzInfo();
	return [
		"《健康游戏忠告》",
		"抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。",
		"适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。",
		`游戏著作权人：${copyrightOwner}`,
		`著作权登记号：${copyrightNum}`,
	].join("\n");
}

export function privacyPolicy(): string {
	const { prodName, company } = rzInfo();
	return [
		`“${prodName}”隐私政策\n版本生效日期：2025年04月21日\n\n最近更新日期：2025年04月21日`,
		`“${prodName}”由${company}提供。我们重视您的隐私。本政策说明您使用本游戏时，我们如何收集、使用、保存和保护您的信息。`,
		"一、适用范围",
		"（a）本政策适用于您使用本游戏时主动提供的信息，以及游戏运行所必需的设备信息；不适用于您从本游戏进入的第三方服务。",
		"二、信息的使用",
		"（a）我们用游戏进度和设置为您保存关卡状态。",
		"（b）我们用匿名的统计信息改进关卡和修复问题。",
		"（c）未经您同意，我们不会把您的信息用于本政策以外的用途。",
		"三、信息的存储与交换",
		"（a）您的游戏进度加密保存在您的设备上。除法律要求或您同意外，我们不会向第三方提供您的个人信息。",
		"四、信息安全",
		"（a）我们采取合理的技术措施保护您的信息。请妥善保管您的设备和账号。",
	].join("\n\n\n");
}
