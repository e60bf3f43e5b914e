/** What all larger props can be told: their size, and their main colour. */
export interface Make {
	width?: number;
	height?: number;
	color?: string;
}
