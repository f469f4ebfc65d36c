import { files } from '@/platform/files';

test('a written document can be opened, another one cannot', async () => {
  const address = await files.writeBase64('caches', 'facture.pdf', btoa('%PDF-1.4'));
  await expect(files.openPdf(address)).resolves.toBeUndefined();
  await expect(files.openPdf('file:///caches/other.pdf')).rejects.toThrow('no such file');
});

test('a download that ends after the removal leaves no file', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('%PDF-1.4'));
  const download = files.download('https://api.valmorin.example/1', 'documents', 'late.pdf');
  await files.removeAll();
  await expect(download).rejects.toThrow('removed');
  await expect(files.openPdf('file:///documents/late.pdf')).rejects.toThrow('no such file');
});
