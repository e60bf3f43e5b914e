import { Level8027 } from "../../game/subLevelCode8/Level8027";
import {
	cry,
	FOLDED_ARMS,
	handsOn,
	keeping,
	laugh,
	nod,
	posing,
	rage,
	shake,
	shiver,
	talk,
	walk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { playground } from "../kit/places";
import { box, disc, line, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { thermometerGun } from "../kit/things/modernHand";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { person } from "../scene/people";
import { largeBubbles } from "../scene/replies";
import { replyScene } from "../scene/replyScene";
import { bubble } from "../scene/stage";
import { higher } from "../scene/tall";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level8027, () => {
	const pass = picture(
		"pass",
		190,
		120,
		() => box(0, 0, 190, 120, "#43b05c", 16) + box(12, 12, 166, 96, "#ffffff", 10),
	);

	const posts = picture(
		"posts of a gate",
		700,
		700,
		() => box(10, 0, 34, 700, "#b97a45") + box(656, 0, 34, 700, "#b97a45"),
	);
	/** What is written over it hangs as high as there is room for. */
	const board = picture(
		"board of a gate",
		700,
		112,
		() => box(0, 0, 700, 112, "#8f5a30", 20) + box(12, 12, 676, 88, "#fff3d6", 14),
	);

	/** What runs in his chest can be seen. */
	const works = picture(
		"works of a robot",
		130,
		110,
		() =>
			box(0, 0, 130, 110, "#8f93a8", 16) +
			box(5, 4, 120, 100, "#dcd6e4", 13) +
			box(18, 16, 94, 44, "#1d5f86", 8) +
			line("M26 40H46L54 26L66 52L74 40H104", "#7fe3ff", 5) +
			[32, 65, 98].map((x, i) => disc(x, 82, 10, ["#f0464d", "#ffcb3d", "#4fb66a"][i] as string)).join(""),
	);

	/** He bends down to whoever wants to come in. */
	const SCANS = { handL: [120, 106], handR: [72, 42], lean: -2, head: -2, crouch: 8, legR: 10 } as const;

	return {
		row: {
			configId: 8027,
			levelName: "证明你是人",
			title: "机器人守门，只放真人\n答得越像人越好",
			time: 0,
			tipType: "E",
		},
		...replyScene(Level8027, {
			place: playground({ without: ["slide"] }),
			things: [
				[-323, 323].map((x) => shadowUnder(x, -192, 64)),
				thing("", posts).at(0, 156),
				higher(
					thing("", board)
						.at(0, 450)
						.holding(words("真人入口", 64, [600, 80], 0x8f5a30)),
					92,
				),
				// He hopes to pass for one.
				person(
					"",
					"man",
					{ clothes: "suit", top: "brown", animal: "dog-face", hat: icon("top-hat", 120) },
					{
						idle: posing(
							{ handL: [72, 42], handR: [104, 128], lean: 5, head: -4, crouch: 22 },
							{ face: "worried", watches: "right" },
						),
					},
				)
					.at(-284, -190)
					.scaled(1.05),
				person(
					"girl",
					"woman",
					{ clothes: "tshirt", top: "orange", hair: "brown" },
					{
						idle: posing({ ...FOLDED_ARMS, lean: 3, head: -4 }, { looks: "right", mouth: "flat" }),
						say: talk,
						// Leaning back: the thermometer would hide her tears.
						cries: keeping(cry(), { lean: 8, sway: 0 }),
						sobs: posing({ handL: [60, 44], handR: [84, 70], head: 5 }, { face: "tearful", talks: true }),
						hugs: laugh,
						"8027_42": shiver({ length: 1.6 }),
						sleepy: talk({ thing: icon("alarm-clock", 110), face: "tired", length: 2.6 }),
						tired: talk({ face: "tired", length: 2.6 }),
						meat: talk({ thing: icon("poultry-leg", 110), length: 2.6 }),
						phone: talk({ thing: icon("mobile-phone", 90), face: "shocked", length: 2.8 }),
						walks: walk,
					},
					{
						weeps: { face: "tearful" },
						charged: { hat: overHead(icon("robot", 230)), wears: icon("battery", 80) },
					},
				)
					.at(-106, -215)
					.scaled(1.16),
				person(
					"robot",
					"man",
					{
						animal: "robot",
						clothes: "spacesuit",
						top: "#cdc4d6",
						bottom: "#8f93a8",
						skin: "grey",
						shoes: "#4b4a60",
						build: "fat",
						wears: works,
						holds: thermometerGun(),
						holdsIn: "left",
					},
					{
						idle: posing(SCANS, { watches: "left" }),
						say: keeping(talk(), SCANS),
						right: nod({ length: 1 }),
						wrong: shake,
						alarm: rage,
						// Away from her: his antenna would reach her eye.
						weeps: keeping(cry(), { lean: -8, sway: 0 }),
						// With his own hands.
						proud: handsOn(posing({ head: -3 }, { mouth: "grin" }), { left: [88, -62], right: [266, -48] }),
					},
					{ trusts: { holds: undefined } },
				)
					.at(222, -215)
					.scaled(1.12),
				thing("8027_44", pass)
					.at(-158, -146)
					.turned(-2)
					.holding(words("是人", 52, [160, 80], 0x43b05c))
					.hidden(),
				thing("", icon("shopping-bags", 130)).at(-306, -190),
			],
			// Beside her head.
			bubbles: [bubble("robot", 176, 200, { ...largeBubbles, width: 390 })],
			uses: { Darg: { look: icon("onion", 96), at: [-300, -112], onto: "girl", hidden: true } },
			voices: { robot: "monster", girl: "woman" },
			asks: "robot",
			replies: "girl",
			rounds: [
				{
					ask: "滴。闹钟响了，你做什么？",
					replies: [
						["立刻起床", "立刻起床！误差零秒！"],
						["再睡五分钟", "再睡五分钟……再五分钟……"],
						["拔掉充电线", "拔掉充电线，站起来。"],
					],
					smile: "闹钟也困了",
				},
				{
					ask: "“我马上就到”，是什么意思？",
					replies: [
						["还没出门", "就是……我还没出门。"],
						["三分零二秒后到", "三分零二秒后到达，请准时。"],
						["前方五百米右转", "前方五百米右转，您已到达。"],
					],
					smile: "鞋还没找到",
				},
				{
					ask: "昨晚你说“再看一集”。看了几集？",
					replies: [
						["一集", "一集。说一集，就一集。"],
						["没看，我在升级", "没看。我昨晚在升级系统。"],
						["看到了大结局", "看到大结局，天都亮了……"],
					],
					smile: "天都亮了",
				},
				{
					ask: "减肥第一天，你吃了什么？",
					replies: [
						["先吃顿大餐", "炸鸡！总得跟它告个别嘛。"],
						["两节电池", "两节电池，无糖的。"],
						["一千二百大卡", "一千二百点零零大卡。"],
					],
					smile: "减肥要有力气",
				},
				{
					ask: "你的手机在哪儿？",
					replies: [
						["正拿着它找它", "咦？我正用它照着，到处找它呢！"],
						["在我肚子里", "在我肚子里，左边第二格。"],
						["北纬三十九度", "北纬三十九点九度，海拔一米二。"],
					],
					smile: "左手找右手",
				},
				{
					ask: "走进房间，忘了要拿什么。怎么办？",
					replies: [
						["我从不忘记", "我从不忘记。内存还剩九成。"],
						["重新启动", "长按鼻子十秒，重新启动。"],
						["出去，再进来", "出去，再走进来一次！"],
					],
					smile: "准能想起来",
				},
				{
					ask: "最后，人会流泪。请流一滴。",
					replies: [["呜呜，呜呜（假哭）", "呜呜。呜呜。流泪完成。"]],
					hint: "洋葱拖给女孩，再选“我是人！真人！”",
				},
				{ replies: [["我是人！真人！", "呜……我是人！我还会后悔买洋葱！"]], hint: null },
			],
			lines: {
				27: ["robot", "滴。检测通过。你是人。"],
				29: ["robot", "那……我是什么？呜……"],
				30: ["girl", "你哭了？检测通过，你也是！"],
				33: ["robot", "发现同类。送去充电！"],
				1001: effect("alarm", "8027_alarm"),
				1002: effect("cry", "8027_cry"),
				1003: effect("electric", "8027_charge"),
				1004: effect("cut", "8027_cut"),
			},
		}),
	};
});
