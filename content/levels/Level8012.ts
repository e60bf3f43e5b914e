import { Level8012 } from "../../game/subLevelCode8/Level8012";
import { byHandle } from "../kit/byHandle";
import {
	ail,
	beHit,
	greet,
	type HeadName,
	type Look,
	laugh,
	posing,
	rage,
	shock,
	talk,
	watching,
} from "../kit/figures";
import { glow } from "../kit/gradients";
import type { IconName } from "../kit/iconNames";
import { icon, iconBody } from "../kit/icons";
import { room } from "../kit/places";
import { at, box, disc, line, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { curtain } from "../kit/things";
import { level } from "../level";
import { duel, hearts } from "../scene/duel";
import { person, stages } from "../scene/people";
import { talkCounter } from "../scene/replies";
import { higher, nearer } from "../scene/tall";
import { thing } from "../scene/thing";

/** A patient: his head and clothes, what the X-ray shows, and where: in the head or the belly. */
type Patient = readonly [head: HeadName, look: Look, found: IconName, where: "head" | "belly"];

const patients: readonly Patient[] = [
	["boy", { clothes: "tshirt", top: "orange" }, "bubbles", "belly"],
	["man-cook", { clothes: "apron", top: "white", build: "fat" }, "alarm-clock", "belly"],
	["man-student", { clothes: "shirt", top: "navy" }, "musical-notes", "head"],
	["man", { clothes: "suit" }, "broken-heart", "belly"],
	["old-man", { clothes: "shirt", top: "teal" }, "melon", "belly"],
	["man-scientist", { clothes: "shirt", top: "green" }, "mobile-phone", "head"],
	["man-police-officer", { clothes: "uniform", top: "blue" }, "bed", "head"],
	["man-beard", { clothes: "sporty", top: "red" }, "money-with-wings", "belly"],
];

/** All that is bone shines through, and whatever else is in there shines brighter. */
const film = (found: IconName, where: "head" | "belly") =>
	picture(`film ${found}`, 240, 270, () => {
		const [flesh, bone] = ["#2f5479", "#a9cbe6"];
		const ribs = times(4, (i) => {
			const [y, half] = [150 + i * 20, 50 + i * 5];
			return line(
				`M${120 - half} ${y + 15}Q${120 - half} ${y - 7} 114 ${y}M${120 + half} ${y + 15}Q${120 + half} ${y - 7} 126 ${y}`,
				bone,
				7,
			);
		});
		const skull =
			shape("M76 62Q76 20 120 20Q164 20 164 62Q164 84 148 92V108Q120 118 92 108V92Q76 84 76 62z", bone) +
			[101, 139].map((x) => oval(x, 66, 12, 13, flesh)).join("") +
			shape("M120 78l-6 12h12z", flesh) +
			line("M102 101H138M112 96v10M120 96v11M128 96v10", flesh, 3);
		const inHead = where === "head";
		return (
			box(0, 0, 240, 270, "#f7f4ee", 14) +
			box(10, 10, 220, 250, "#14294a", 8) +
			oval(120, 66, 56, 58, flesh) +
			shape("M26 260Q24 146 92 132H148Q216 146 214 260z", flesh) +
			times(6, (i) => box(112, 118 + i * 23, 16, 15, bone, 5)) +
			ribs +
			(inHead
				? line("M66 66A54 54 0 0 1 174 66", bone, 8) + line("M92 112Q120 124 148 112", bone, 8)
				: skull) +
			glow(120, inHead ? 66 : 196, 62, 62, "#d9f1ff", 0.75, 0.3) +
			at(inHead ? 80 : 76, inHead ? 26 : 152, iconBody(found), inHead ? 2.5 : 2.8)
		);
	});

/** On it the films are looked at. */
const lightBox = picture(
	"light box",
	264,
	294,
	() =>
		box(0, 0, 264, 294, "#8fa3b5", 16) +
		box(12, 12, 240, 270, "#eaf6ff", 10) +
		box(12, 12, 240, 18, "#c9d8e4", 8) +
		line("M40 12V34M224 12V34", "#8fa3b5", 10),
);
/** Its tip is where it hurts. */
const pointer = byHandle(
	picture("pointer", 20, 300, () => line("M10 14V294", "#8a5a35", 9) + disc(10, 11, 10, "#f0464d")),
	0,
	0.4,
	-13,
);
/** What patients give a good doctor: four hang on either side of the film. */
const pennants = (count: number) =>
	picture(`${count} pennants`, 750, 200, () =>
		times(count, (i) =>
			at(
				i < 4 ? 8 + (i % 2) * 68 : 440 + (i - 4) * 76,
				i < 4 ? Math.floor(i / 2) * 102 : 102,
				shape("M0 6H62V78L31 94L0 78z", "#ffc93c") +
					shape("M4 6H58V70L31 84L4 70z", "#e0323c") +
					box(-4, 0, 70, 9, "#b5763f", 4) +
					at(14, 22, iconBody("glowing-star"), 1.06),
			),
		),
	);

export default level(Level8012, () => ({
	row: {
		configId: 8012,
		levelName: "调皮医生",
		title: "八个病人，同一个问题！\n看看片子，别乱开玩笑",
		time: 0,
		tipType: "E",
	},
	card: { at: [0, 235], width: 800 },
	clips: [effect("slap", "8001_42")],
	...duel(
		Level8012,
		{
			place: room({ wall: "#6fa3a8", floor: "#9fb4c4" }),
			things: [
				higher(stages("thanks", 8, pennants).at(0, 282), 110),
				higher(thing("", lightBox).at(-88, 398), 130),
				patients.map(([, , found, where], i) => {
					const one = higher(thing(`z${i + 1}`, film(found, where)).at(-88, 398), 130);
					// The first one hangs there already.
					return i ? one.hidden() : one;
				}),
				thing("z9", film("zany-face", "head")).at(-88, 398).hidden(),
				thing("curtain", curtain({ width: 800, height: 1120, color: "#c8384a" }))
					.at(0, 420)
					.hidden(),
				nearer(
					person(
						"role1",
						"boy",
						{},
						{
							idle: watching("up left", ail()),
							"8012_80": shock({ length: 0.9 }),
							idle3: greet,
							idle4: rage,
						},
						Object.fromEntries(patients.map(([head, look], i) => [`nan${i + 1}`, { head, ...look }])),
					)
						.at(205, -215)
						.scaled(1.06),
					1.2,
				),
				nearer(
					person(
						"role2",
						"woman-curly-hair",
						{ clothes: "uniform", top: "white", wears: icon("stethoscope", 100) },
						{
							idle: posing(
								{ handL: [72, 42], handR: [116, 176], lean: -2, head: -4 },
								{ face: "sly", watches: "up right", thing: pointer },
							),
							talk,
							"8012": beHit,
							"8012_81": laugh,
						},
						{
							comedian: {
								clothes: "robe",
								top: "teal",
								wears: undefined,
								holds: icon("folding-hand-fan", 120),
							},
						},
					)
						.at(-205, -215)
						.scaled(1.08),
					1.2,
				),
				talkCounter(
					"#6fa8c9",
					[icon("pill", 84), -312],
					[icon("syringe", 112), -222],
					[icon("joker", 100), 300],
				),
				thing("microphone", icon("studio-microphone", 130)).at(-90, -130).hidden(),
			],
			bubbles: ["role1", "role2"],
			beside: [hearts(250)],
		},
		{
			voices: { role1: "man", role2: "woman" },
			asks: "role1",
			replies: "role2",
			rounds: [
				{
					ask: "医生，\n我这是怎么了？",
					replies: ["你怀了一条小金鱼", "汽水喝多了，打个嗝", "肚子漏雨，带把伞"],
					right: 2,
					hint: "肚子里冒泡泡，喝了什么？",
				},
				{
					replies: ["肚子在喊你吃饭", "闹钟没电了，换电池", "你是钟变的，别装了"],
					right: 1,
					hint: "到点就响的肚子，想要什么？",
				},
				{
					replies: ["脑袋里住了个歌星", "耳朵装反了，拧一拧", "歌听多了，换一首"],
					right: 3,
					hint: "一首歌在脑子里转个不停",
				},
				{
					replies: ["心碎了？拿胶水粘", "失恋了，吃顿火锅", "换个新的，打八折"],
					right: 2,
					hint: "心碎的人，需要暖和暖和",
				},
				{
					replies: ["吃瓜要先切开", "恭喜，是个大胖小子", "别浇水，会发芽的"],
					right: 1,
					hint: "这个瓜，是整个吞下去的",
				},
				{
					replies: ["脑袋没信号，举高点", "每天给头充两次电", "放下手机，抬抬头"],
					right: 3,
					hint: "他满脑子都是什么？",
				},
				{
					replies: ["头太重，卸下来放放", "困了，回家睡一觉", "把床搬出来就好了"],
					right: 2,
					hint: "满脑子都是床的人，想干什么？",
				},
				{
					replies: ["没病，是钱包瘦了", "快开窗，让钱飞回来", "多吃硬币，补一补"],
					right: 1,
					hint: "长翅膀飞走的，不是健康",
				},
			],
			lines: {
				27: ["role1", "你这是看病，还是说相声？"],
				28: ["role1", "嗝——好了！再来一瓶！"],
				29: ["role1", "对呀，我光给别人做饭了！"],
				30: ["role1", "换一首……糟了，更好听！"],
				31: ["role1", "那我要双人套餐，一个人吃！"],
				32: ["role1", "难怪！下回我先吐籽！"],
				33: ["role1", "抬头？哇，天花板真白！"],
				34: ["role1", "晚安，医生……呼……"],
				35: ["role1", "瘦了？那它比我厉害！"],
				36: ["role2", "八个都看完了！……咦，我这是怎么了？"],
			},
		},
	),
}));
